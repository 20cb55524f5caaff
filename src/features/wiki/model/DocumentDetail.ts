import type { ServerDocumentDetail, WikiAttachment } from '../api/serverRecords'
import type { WikiName } from './Document'

export type WikiReaction = 'like' | 'dislike'

export type WikiBreadcrumb = { id: string; superordinateCategoryID?: string | null; label: WikiName }
export type RelatedRequest = { id: string; name: WikiName; url: string }

export type DocumentText = {
  title?: string | null
  briefContent?: string | null
  highLight?: string | null
}

/** The offices and the groups of employees to which a document applies. */
export type DocumentApplyFor = { offices: string[]; starter: { type: string; values: string[] }[] }

type Carried = Pick<
  ServerDocumentDetail,
  'categoryID' | 'validFrom' | 'validTo' | 'passedToken' | 'translationContent'
>

/** A document with all details for its own screen. Has only the languages in which it was written. */
export type DocumentDetail = Carried & {
  id: string
  defaultLang: string
  supportContactId?: string | null
  attachments?: WikiAttachment[] | null
  applyFor: DocumentApplyFor
  interactions: Record<'view' | WikiReaction, number>
  /** The first is the wiki type, the others are folders. */
  breadcrumbs: WikiBreadcrumb[]
  documentLanguages: Record<string, DocumentText>
  relatedRequests?: RelatedRequest[]
}
