export type { DocumentFrameHandle } from './types'
export { DocumentFrame } from './webViewDocument'
