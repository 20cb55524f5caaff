export { DocumentFrame } from './framedDocument'
export type { DocumentFrameHandle } from './types'
