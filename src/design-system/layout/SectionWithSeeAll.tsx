import { memo, type ReactNode } from 'react'
import isEqual from 'react-fast-compare'
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { NameText } from '@/design-system/text/NameText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { keyOrText } from '@/i18n/textKeys'

export type SectionWithSeeAllProps = {
  /** A translation key, a text shown as it is, or a view. */
  title?: ReactNode
  titleStyle?: StyleProp<TextStyle>
  headerStyle?: StyleProp<ViewStyle>
  showSeeAllButton?: boolean
  onSeeAll?: () => void
  style?: StyleProp<ViewStyle>
  /** Test id of the "See all" button. */
  testID?: string
  children?: ReactNode
}

/** A titled section of a scrolling page. */
export const SectionWithSeeAll = memo(function SectionWithSeeAll({
  title,
  titleStyle,
  headerStyle,
  showSeeAllButton = true,
  onSeeAll,
  style,
  testID,
  children,
}: SectionWithSeeAllProps) {
  const hasHeader = title == null ? showSeeAllButton : title !== ''
  return (
    <View style={[styles.section, style]}>
      {hasHeader ? (
        <View style={[styles.header, headerStyle]}>
          {typeof title === 'string' ? (
            <NameText
              variant="subtitle1"
              fontStyle="medium"
              multilangKey={keyOrText(title)}
              style={[styles.title, titleStyle]}
            />
          ) : (
            (title ?? <View />)
          )}
          {showSeeAllButton ? (
            <Button.Text multilangLabel="general.seeAll" testID={testID} onPress={() => onSeeAll?.()} />
          ) : null}
        </View>
      ) : null}
      {children}
    </View>
  )
}, isEqual)

const styles = StyleSheet.create({
  section: { backgroundColor: AppTheme.neutral_1, paddingVertical: Spacing.L },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.XS,
    marginBottom: Spacing.M,
  },
  // A long title wraps instead of pushing the button out of the row.
  title: { flexShrink: 1 },
})
