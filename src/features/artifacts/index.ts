// What other features may use of artifacts; their cards and panels are in `components`.
export type * from './model/records'
export { ArtifactServices } from './services/ArtifactServices'
