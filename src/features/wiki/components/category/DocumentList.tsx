import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useLanguage } from '@/i18n/useLanguage'
import type { Document } from '../../model/Document'
import { DocumentRows } from '../DocumentRows'

type Props = { docsList: Document[]; onPressDocument: (document: Document) => void }

/** The documents of a folder. */
export function DocumentList({ docsList, onPressDocument }: Props) {
  const lang = useLanguage()
  return (
    <View style={styles.block}>
      <BaseText
        variant="subtitle1"
        fontStyle="medium"
        multilangKey="wiki.document.relatedDocuments"
        style={styles.title}
      />
      <DocumentRows documents={docsList} lang={lang} onPress={onPressDocument} />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { paddingTop: Spacing.L, backgroundColor: Colors.white_01 },
  title: { marginLeft: Spacing.L },
})
