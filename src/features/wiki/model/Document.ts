import type { AppLanguageCode } from '@/foundation/constants/AppConstants'

/** Texts by app language. */
export type WikiName = Partial<Record<AppLanguageCode, string>>

export type DocumentLanguageEntry = {
  title: string
  /** Rich text, ready to be drawn. */
  briefContent?: string | null
  highLightPlainText: string
  /** Rich text as the server keeps it. */
  highLight?: string | null
  /** The way to the document; only searches tell it. */
  breadcrumbs: { id: string; name: string }[]
}

/** A document in a list. It has an entry for every app language. */
export type Document = {
  id: string
  thumbnailImg?: string | null
  documentLanguages: Record<AppLanguageCode, DocumentLanguageEntry>
}
