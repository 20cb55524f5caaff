import { useCallback } from 'react'
import { FlatList } from '@/design-system/lists/FlatList'
import type { RowInfo } from '@/design-system/lists/virtualListTypes'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useLanguage } from '@/i18n/useLanguage'
import { DocumentRow, DocumentSeparator } from '../components/DocumentRows'
import { openDocument } from '../components/openDocument'
import type { Document } from '../model/Document'

type Props = { route: { params?: { data?: Document[] } } }

/** All documents that the company recommends to the user. */
export default function PickForYou({ route }: Props) {
  const lang = useLanguage()
  const { bottom } = useCustomInset()
  const renderItem = useCallback(
    ({ item }: RowInfo<Document>) => <DocumentRow document={item} lang={lang} onPress={openDocument} />,
    [lang],
  )
  return (
    <FlatList<Document>
      data={route.params?.data}
      renderItem={renderItem}
      ItemSeparatorComponent={DocumentSeparator}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={{ paddingBottom: bottom }}
    />
  )
}

const styles = StyleSheet.create({ list: { backgroundColor: Colors.white_01 } })
