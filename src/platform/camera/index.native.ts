export { Camera } from './phoneCamera'
export type { CameraHandle, CameraPosition } from './types'
