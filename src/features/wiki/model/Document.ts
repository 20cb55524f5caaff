import type { AppLanguageCode } from '@/foundation/constants/AppConstants'

/** Texts by app language. */
export type WikiName = Partial<Record<AppLanguageCode, string>>

export type DocumentLanguageEntry = {
  title: string
  /** Rich text, converted for the app's renderers. */
  briefContent?: string | null
  highLightPlainText: string
  /** Rich text as the server sends it. */
  highLight?: string | null
  /** The folders that lead to the document. Empty except in search results. */
  breadcrumbs: { id: string; name: string }[]
}

/** A document in a list. It has an entry for every app language. */
export type Document = {
  id: string
  thumbnailImg?: string | null
  documentLanguages: Record<AppLanguageCode, DocumentLanguageEntry>
}
