export { ContentFrame, PlayerFrame } from './webViews'
