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

/** For whom a document holds. */
export type DocumentApplyFor = { offices: string[]; starter: { type: string; values: string[] }[] }

type Carried = Pick<
  ServerDocumentDetail,
  'categoryID' | 'validFrom' | 'validTo' | 'passedToken' | 'translationContent'
>

/** A document on its own page, in the languages that it was written in and no others. */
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
