import type { StyleProp, ViewStyle } from 'react-native'
import { SectionWithSeeAll } from '@/design-system/layout/SectionWithSeeAll'
import { SidewaysScrollView } from '@/design-system/layout/SidewaysScrollView'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import type { Document } from '../model/Document'
import { DocumentRow } from './DocumentRows'

export type DocumentsSectionProps = {
  documents: Document[]
  lang: string
  maxWidth?: number
  /** The number of documents in one row. */
  numColumn?: number
  listPaddingHorizontal?: number
  headerTitle?: string
  isShowSeeAll?: boolean
  headerSectionStyle?: StyleProp<ViewStyle>
  listContentStyle?: StyleProp<ViewStyle>
  onPressItem?: (document: Document) => void
  onPressSeeAll?: () => void
}

const GAP = Spacing.M

/** Documents in rows that scroll horizontally, one column at a time. */
export function DocumentsSection(props: DocumentsSectionProps) {
  const { documents, lang, maxWidth = deviceWidth, numColumn = 2, listPaddingHorizontal = 0 } = props
  const width = Math.floor(maxWidth - GAP - listPaddingHorizontal - GAP * (numColumn - 1))
  const longest = Math.ceil(numColumn * width + GAP * numColumn - 1) + 2 * listPaddingHorizontal
  return (
    <SectionWithSeeAll
      title={props.headerTitle}
      showSeeAllButton={Boolean(props.headerTitle && props.isShowSeeAll)}
      headerStyle={props.headerSectionStyle}
      onSeeAll={props.onPressSeeAll}
    >
      <SidewaysScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        // In a browser, the snap position has to include the list's padding.
        style={{ scrollPaddingLeft: listPaddingHorizontal } as ViewStyle}
        contentContainerStyle={[
          styles.rows,
          { maxWidth: longest, paddingHorizontal: listPaddingHorizontal },
          props.listContentStyle,
        ]}
      >
        {documents.map((document) => (
          <DocumentRow
            key={document.id}
            document={document}
            lang={lang}
            style={[styles.row, { width }]}
            onPress={props.onPressItem}
          />
        ))}
      </SidewaysScrollView>
    </SectionWithSeeAll>
  )
}

const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: Spacing.L },
  row: { padding: 0 },
})
