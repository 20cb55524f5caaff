export { Camera } from './browserCamera'
export type { CameraHandle, CameraPosition } from './types'
