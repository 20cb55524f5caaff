import type { ReactNode } from 'react'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { type MultilangOptions, translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { SectionWithSeeAll } from './SectionWithSeeAll'

/** `txTitle` takes precedence over `title`. */
export type SectionInfoRow = {
  txTitle?: TextKey
  txTitleOption?: MultilangOptions
  title?: string
  content?: string
  contentStyle?: StyleProp<TextStyle>
  /** Drawn in place of `content`. */
  CustomContent?: ReactNode
  /** Makes the row pressable. */
  onPress?: () => void
  suffixIcon?: ReactNode
}

export type SectionInfoData = {
  txTitle?: TextKey
  txTitleOption?: MultilangOptions
  title?: string
  data: readonly SectionInfoRow[]
  relatedData?: readonly { title: string; content: string }[]
}

const NO_RECORD: SectionInfoData = { title: 'Personal ID', data: [], relatedData: [] }

// Shown in English in every language.
const RELATED = 'Related Documents'

function InfoRow({ row, isFirst, hasLine }: { row: SectionInfoRow; isFirst: boolean; hasLine: boolean }) {
  const content = (
    <>
      <View style={[styles.column, !isFirst && styles.laterColumn]}>
        <BaseText
          multilangKey={row.txTitle}
          multilangOptions={row.txTitleOption}
          textColor={Colors.grey_05}
          style={styles.label}
        >
          {row.title}
        </BaseText>
        {row.CustomContent ?? (
          <BaseText variant="subtitle2" style={row.contentStyle}>
            {row.content}
          </BaseText>
        )}
      </View>
      {row.suffixIcon}
    </>
  )
  const style = [styles.row, hasLine && styles.line]
  return row.onPress ? (
    <Touchable style={style} onPress={() => row.onPress?.()}>
      {content}
    </Touchable>
  ) : (
    <View style={style}>{content}</View>
  )
}

/** Labels and values of one record. */
export function SectionInfo({
  dataInfo = NO_RECORD,
  style,
}: {
  dataInfo?: SectionInfoData
  style?: StyleProp<ViewStyle>
}) {
  useLanguage()
  const { txTitle, txTitleOption, title, data, relatedData } = dataInfo
  const lastHasLine = Boolean(relatedData?.length)
  return (
    <SectionWithSeeAll
      title={txTitle ? translate(txTitle, txTitleOption) : title}
      showSeeAllButton={false}
      style={[styles.section, style]}
    >
      {data.map((row, index) => (
        <InfoRow
          key={index}
          row={row}
          isFirst={index === 0}
          hasLine={index < data.length - 1 || lastHasLine}
        />
      ))}
      {relatedData ? (
        <>
          <SizedBox height={12} />
          <BaseText variant="body1" fontStyle="medium">
            {RELATED}
          </BaseText>
          {relatedData.map((document, index) => (
            <View key={index} style={index < relatedData.length - 1 && styles.line}>
              <SizedBox height={12} />
              <BaseText variant="subtitle1">{document.title}</BaseText>
              <BaseText variant="subtitle2">{document.content}</BaseText>
            </View>
          ))}
        </>
      ) : null}
    </SectionWithSeeAll>
  )
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: Spacing.L },
  row: { flexDirection: 'row', alignItems: 'center' },
  line: { paddingBottom: 10, borderBottomWidth: 0.5, borderBottomColor: Colors.grey_10 },
  column: { flex: 1 },
  laterColumn: { paddingTop: Spacing.XS },
  label: { lineHeight: 16 },
})
