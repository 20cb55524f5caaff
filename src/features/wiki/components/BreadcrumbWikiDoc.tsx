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
  const isPressable = enable && onPressBreadcrumb !== undefined
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, isPressable && styles.reachable, styleContainer]}
      contentContainerStyle={styles.content}
    >
      {routes.map(({ label = '' }, index) => {
        const crumb = (
          <BaseText key={index} style={[styles.text, { fontSize, lineHeight: fontSize + 6 }, textStyle]}>
            {index > 0 ? ` ${Symbols.bullet} ${label}` : label}
          </BaseText>
        )
        // Without a Touchable, a press on the breadcrumb reaches the row that contains it.
        if (!isPressable) return crumb
        return (
          <Touchable
            key={index}
            accessibilityRole="link"
            style={styles.link}
            onPress={() => onPressBreadcrumb(index)}
          >
            {crumb}
          </Touchable>
        )
      })}
    </ScrollView>
  )
}, isEqual)

/** Extra touch area above and below the line. */
const REACH = 10

const styles = StyleSheet.create({
  strip: { flexGrow: 1, flexShrink: 1 },
  content: { alignItems: 'center' },
  reachable: { zIndex: 1, marginVertical: -REACH },
  link: { paddingVertical: REACH },
  text: { color: Colors.grey_05 },
})
