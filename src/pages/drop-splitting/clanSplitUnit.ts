// These pages are fetched together, as one loading unit.
export { DropSplitNew } from './DropSplitNew/DropSplitNew'
export { DropSplitting } from './DropSplitting/DropSplitting'
