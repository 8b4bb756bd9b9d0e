// These pages are fetched together, as one loading unit.
export { LocationDetail } from './LocationDetail/LocationDetail'
export { LocationRules } from './LocationRules/LocationRules'
export { Locations } from './Locations/Locations'
