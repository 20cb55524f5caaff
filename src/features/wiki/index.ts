// What other features may import, except components: those are exported from `components`.
export type { Document, DocumentLanguageEntry } from './model/Document'
export type { RelatedRequest } from './model/DocumentDetail'
export { WikiHelper } from './services/WikiHelper'
export { WikiServices } from './services/WikiServices'
