// These pages are fetched together, as one loading unit.
export { GuideDetail } from './GuideDetail/GuideDetail'
export { GuideHowTo } from './GuideHowTo/GuideHowTo'
