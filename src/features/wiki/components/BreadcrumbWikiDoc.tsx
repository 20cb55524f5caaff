import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { ScrollView, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize } from '@/design-system/theme/tokens'
import { Symbols } from '@/foundation/constants/AppConstants'

export type BreadcrumbWikiDocProps = {
  routes?: { label?: string }[]
  fontSize?: number
  enable?: boolean
  styleContainer?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  onPressBreadcrumb?: (index: number) => void
}

/** The folders that lead to a document, in one line. */
export const BreadcrumbWikiDoc = memo(function BreadcrumbWikiDoc({
  routes = [],
  fontSize = FontSize.MS,
  enable = true,
  styleContainer,
  textStyle,
  onPressBreadcrumb,
}: BreadcrumbWikiDocProps) {
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, styleContainer]}
      contentContainerStyle={styles.content}
    >
      {routes.map(({ label = '' }, index) => {
        const crumb = (
          <BaseText key={index} style={[styles.text, { fontSize, lineHeight: fontSize + 6 }, textStyle]}>
            {index > 0 ? ` ${Symbols.bullet} ${label}` : label}
          </BaseText>
        )
        // Where a crumb does nothing, it is a part of the row that it stands in.
        if (!enable || !onPressBreadcrumb) return crumb
        return (
          <Touchable key={index} accessibilityRole="link" onPress={() => onPressBreadcrumb(index)}>
            {crumb}
          </Touchable>
        )
      })}
    </ScrollView>
  )
}, isEqual)

const styles = StyleSheet.create({
  strip: { flexGrow: 1, flexShrink: 1 },
  content: { alignItems: 'center' },
  text: { color: Colors.grey_05 },
})
