import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChevronDown } from '@/design-system/icons/ChevronDown'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { ProjectRole } from '@/foundation/constants/AppConstants'

export const roleLabelKey = (role?: ProjectRole | null) =>
  role === ProjectRole.Editor ? 'copilot.project_role_editor' : 'copilot.project_role_viewer'

type Props = {
  role?: ProjectRole | null
  /** Shows the chevron. */
  canChange: boolean
  /** If missing, the chip itself cannot be pressed, only the row around it. */
  onPress?: () => void
}

/** A person's role in a project. */
export function RoleChip({ role, canChange, onPress }: Props) {
  const content = (
    <>
      <BaseText variant="body2" fontStyle="medium" multilangKey={roleLabelKey(role)} />
      {canChange ? <ChevronDown width={10} height={10} color={Colors.grey_05} /> : null}
    </>
  )
  if (!onPress) return <View style={styles.chip}>{content}</View>
  return (
    <Touchable testID="role-chip" hitSlop={8} disabled={!canChange} style={styles.chip} onPress={onPress}>
      {content}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XXS,
    minHeight: 28,
    paddingHorizontal: Spacing.S,
    borderRadius: Radius.S,
    backgroundColor: AppTheme.neutral_3,
  },
})
