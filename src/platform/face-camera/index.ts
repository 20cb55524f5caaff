export { FaceCamera } from './browserFaceCamera'
export type { DetectedFace, FaceBox, FaceWatch } from './types'
