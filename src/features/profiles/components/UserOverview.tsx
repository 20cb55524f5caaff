import { memo, type ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { RadioButton } from '@/design-system/inputs/RadioButton'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { ContactCard } from './ContactCard'
import { type Person, PersonTexts } from './PersonTexts'

export type UserOverviewProps<P extends Person = Person> = {
  profile: P
  onPress?: (profile: P) => void
  /** Shows a radio button at the end of the row, in place of `Trailing`. */
  showRadioIcon?: boolean
  isSelected?: boolean
  Trailing?: ReactNode
  hasBorderBottom?: boolean
  containerStyle?: StyleProp<ViewStyle>
  numberOfLinesJobTitle?: number
  /** Accepted from multi-select lists, without effect: the row looks the same. */
  multiselectMode?: boolean
}

function PersonRow<P extends Person>({
  profile,
  onPress,
  showRadioIcon = false,
  isSelected = false,
  Trailing,
  hasBorderBottom = true,
  containerStyle,
  numberOfLinesJobTitle,
}: UserOverviewProps<P>) {
  // A row that contains another button must not have the role "button" itself.
  const role = showRadioIcon ? 'radio' : Trailing || !onPress ? 'none' : 'button'
  return (
    <Touchable
      accessibilityRole={role}
      aria-checked={showRadioIcon ? isSelected : undefined}
      disabled={!onPress}
      onPress={() => onPress?.(profile)}
      style={hasBorderBottom && styles.line}
    >
      <View style={[styles.row, containerStyle]}>
        <UserAvatar source={{ uri: profile.avatar }} />
        <PersonTexts person={profile} linesOfTitle={numberOfLinesJobTitle} />
        <View style={styles.gap} />
        {showRadioIcon ? (
          <View style={styles.mark} aria-hidden>
            <RadioButton selected={isSelected} />
          </View>
        ) : Trailing ? (
          <View>{Trailing}</View>
        ) : null}
      </View>
    </Touchable>
  )
}

/** The row that shows one person in every people list. */
export const UserOverview = Object.assign(memo(PersonRow) as unknown as typeof PersonRow, { ContactCard })

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacing.M },
  line: { borderBottomWidth: 0.5, borderBottomColor: Colors.grey_10 },
  gap: { width: Spacing.L },
  mark: { pointerEvents: 'none' },
})
