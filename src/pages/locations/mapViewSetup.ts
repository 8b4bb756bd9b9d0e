import L from 'leaflet'

// The vertex editor attaches itself to a global `L` the moment it loads.
Object.assign(window, { L })
