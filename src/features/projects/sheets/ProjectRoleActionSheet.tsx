import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { ChatIcon } from '@/design-system/icons/ChatIcon'
import { CheckIcon } from '@/design-system/icons/CheckIcon'
import { EditPencilOutline } from '@/design-system/icons/EditPencilOutline'
import { UserRemoveIcon } from '@/design-system/icons/UserRemoveIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { ProjectRole } from '@/foundation/constants/AppConstants'
import { hideBottomSheet } from '@/overlays/hosts/calls'
import { ActionRows } from '@/overlays/sheets/ActionRows'

export type ProjectRoleActionSheetProps = {
  /** The heading, already translated: a person's name, or what the role applies to. */
  title?: string
  currentRole: ProjectRole
  /** Not called when the current role is selected again. */
  onSelectRole: (role: ProjectRole) => void
  /** Shows a row that removes the person. Called while the sheet closes. */
  onRemove?: () => void
}

const ROLES = [
  {
    value: 'VIEWER',
    label: 'copilot.project_role_viewer',
    description: 'copilot.project_role_viewer_description',
    Icon: ChatIcon,
  },
  {
    value: 'EDITOR',
    label: 'copilot.project_role_editor',
    description: 'copilot.project_role_editor_description',
    Icon: EditPencilOutline,
  },
] as const

/** The choice of a role in a project. */
export function ProjectRoleActionSheet(props: ProjectRoleActionSheetProps) {
  const { title, currentRole, onSelectRole, onRemove } = props
  const { primary } = useTheme()
  const choose = (role: ProjectRole) => {
    hideBottomSheet()
    if (role !== currentRole) onSelectRole(role)
  }
  const roles = (
    <View style={onRemove && styles.above}>
      {title ? (
        <BaseText variant="subtitle2" numberOfLines={1} textColor={Colors.grey_05} style={styles.title}>
          {title}
        </BaseText>
      ) : null}
      {ROLES.map(({ value, label, description, Icon }) => {
        const isChosen = value === currentRole
        const color = isChosen ? primary : Colors.black_03
        return (
          <Touchable
            key={value}
            accessibilityState={{ selected: isChosen }}
            style={[styles.row, isChosen && styles.chosen]}
            onPress={() => choose(value)}
          >
            <View style={styles.tile}>
              <Icon width={20} height={20} color={color} />
            </View>
            <View style={styles.texts}>
              <BaseText variant="subtitle2" fontStyle="medium" textColor={color} multilangKey={label} />
              <BaseText variant="body2" textColor={Colors.grey_05} multilangKey={description} />
            </View>
            {isChosen ? <CheckIcon width={20} height={20} color={primary} /> : null}
          </Touchable>
        )
      })}
    </View>
  )
  return (
    <ActionRows
      wait={0}
      header={roles}
      rows={[
        onRemove && {
          Icon: UserRemoveIcon,
          label: 'copilot.project_remove_from_project',
          isDanger: true,
          onPress: onRemove,
        },
      ]}
    />
  )
}

const styles = StyleSheet.create({
  above: { borderBottomWidth: 0.5, borderBottomColor: Colors.grey_10 },
  title: { paddingHorizontal: Spacing.L, paddingBottom: Spacing.XS },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    paddingVertical: Spacing.S,
    paddingHorizontal: Spacing.L,
  },
  chosen: { backgroundColor: Colors.grey_15 },
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: Radius.S,
    backgroundColor: Colors.white_01,
  },
  texts: { flex: 1 },
})
