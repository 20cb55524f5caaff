// What other features may import. Components are exported from `components`.
export type * from './model/records'
export { ArtifactServices } from './services/ArtifactServices'
