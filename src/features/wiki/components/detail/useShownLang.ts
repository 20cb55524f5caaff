import type { DocumentDetail } from '../../model/DocumentDetail'
import { useDocumentDetailController } from '../../model/documentDetailState'

export type Translated = Pick<DocumentDetail, 'documentLanguages' | 'defaultLang'>

/** The selected language, or the document's default one if it has no text in it. Call only in observers. */
export function useShownLang({ documentLanguages, defaultLang }: Translated) {
  const { lang } = useDocumentDetailController().state
  return documentLanguages[lang] ? lang : defaultLang
}
