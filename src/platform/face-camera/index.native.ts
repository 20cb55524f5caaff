export { FaceCamera } from './phoneFaceCamera'
export type { DetectedFace, FaceBox, FaceWatch } from './types'
