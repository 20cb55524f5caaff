import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { navigate } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { useDocumentDetailController } from '../../model/documentDetailState'
import { useRelatedDocument } from '../../queries/useRelatedDocument'
import { DocumentsSection } from '../DocumentsSection'
import { pushDocument } from '../openDocument'
import { blockStyles } from './blockStyles'

const SHOWN = 4

/** The section with related documents at the end of a document. */
export const SuggestArticles = observer(function SuggestArticles() {
  useLanguage()
  const { lang, documentId } = useDocumentDetailController().state
  const { data } = useRelatedDocument(documentId, { refetchOnMount: 'always' })
  const documents = data?.filter(({ documentLanguages }) => documentLanguages[lang as AppLanguageCode]) ?? []
  if (!documents.length) return null
  return (
    <>
      <View style={blockStyles.band} />
      <DocumentsSection
        documents={documents.slice(0, SHOWN)}
        lang={lang}
        listPaddingHorizontal={Spacing.L}
        headerTitle={translate('wiki.document.relatedDocuments')}
        headerSectionStyle={styles.header}
        isShowSeeAll={documents.length > SHOWN}
        onPressItem={pushDocument}
        onPressSeeAll={() => navigate('relatedDocumentList', { relatedDocuments: documents })}
      />
    </>
  )
})

const styles = StyleSheet.create({ header: { paddingHorizontal: Spacing.L } })
