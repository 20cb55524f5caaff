import type { DocumentDetail } from '../../model/DocumentDetail'
import { useDocumentDetailController } from '../../model/documentDetailState'

export type Translated = Pick<DocumentDetail, 'documentLanguages' | 'defaultLang'>

/** The chosen language, or the document's first while it lacks that one. For observers only. */
export function useShownLang({ documentLanguages, defaultLang }: Translated) {
  const { lang } = useDocumentDetailController().state
  return documentLanguages[lang] ? lang : defaultLang
}
