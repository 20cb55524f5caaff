// What other features may use of the wiki. What they may draw of it is in `components`.
export type { Document, DocumentLanguageEntry } from './model/Document'
export type { RelatedRequest } from './model/DocumentDetail'
export { WikiHelper } from './services/WikiHelper'
export { WikiServices } from './services/WikiServices'
