// NotBuiltYet: prepares the map view before the location pages load.
export {}
