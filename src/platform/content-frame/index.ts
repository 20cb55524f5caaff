export { ContentFrame, PlayerFrame } from './browserFrames'
