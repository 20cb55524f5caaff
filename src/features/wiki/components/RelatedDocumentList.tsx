import { SectionWithSeeAll } from '@/design-system/layout/SectionWithSeeAll'
import { useTranslateIn } from '@/design-system/text/useTranslateIn'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useLanguage } from '@/i18n/useLanguage'
import type { Document } from '../model/Document'
import { DocumentRows } from './DocumentRows'

type Props = {
  documents: Document[]
  /** Defaults to the app language. */
  lang?: string
  onPressDocument?: (document: Document) => void
}

/** The related documents of a wiki type. */
export function RelatedDocumentList({ documents, lang, onPressDocument }: Props) {
  const appLang = useLanguage()
  const shown = lang ?? appLang
  const translate = useTranslateIn(shown)
  return (
    <SectionWithSeeAll
      title={translate('wiki.document.relatedDocuments')}
      showSeeAllButton={false}
      style={styles.section}
      headerStyle={styles.header}
    >
      <DocumentRows documents={documents} lang={shown} onPress={onPressDocument} />
    </SectionWithSeeAll>
  )
}

const styles = StyleSheet.create({
  section: { paddingBottom: 0 },
  header: { marginBottom: 0, paddingHorizontal: Spacing.L },
})
