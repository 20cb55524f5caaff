import { useCallback, useEffect } from 'react'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { goBack } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import { DocumentRow } from '../components/DocumentRows'
import { pushDocument } from '../components/openDocument'
import type { Document } from '../model/Document'

type Props = { route: { params?: { relatedDocuments?: Document[] } } }

/** All documents related to a document. */
export default function RelatedDocumentListScreen({ route }: Props) {
  const lang = useLanguage()
  const documents = route.params?.relatedDocuments ?? []
  const isEmpty = documents.length === 0
  useEffect(() => {
    if (isEmpty) goBack()
  }, [isEmpty])

  const renderItem = useCallback(
    ({ item }: RowInfo<Document>) => (
      <DocumentRow document={item} lang={lang} style={styles.row} onPress={pushDocument} />
    ),
    [lang],
  )
  return (
    <FlatList<Document>
      data={documents}
      renderItem={renderItem}
      showEmptyListMessage={false}
      separatorSize="none"
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({
  list: { backgroundColor: Colors.white_01 },
  content: { padding: Spacing.L },
  row: { paddingHorizontal: 0 },
})
