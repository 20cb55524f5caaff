import { memo } from 'react'
import { Button } from '@/design-system/buttons/Button'
import { useRowState } from '@/design-system/lists/useRowState'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { UserOverview } from '@/features/profiles/components'
import { runAfterInteractions } from '@/platform/interactions'
import type { GroupMember } from '../../model/GroupRecord'

type Props = {
  /** Whether the person is in the group already. */
  isInvited: boolean
  profile: GroupMember
  onPressUser: (profile: GroupMember) => void
  /** Resolves when the server has responded to the invitation. */
  onPressInvite: (profile: GroupMember) => Promise<void>
}

/** A person with a button that invites them to a group. */
export const UserToInvite = memo(function UserToInvite(props: Props) {
  const { primary } = useTheme()
  const { isInvited, profile, onPressUser, onPressInvite } = props
  const [isWaiting, setIsWaiting] = useRowState(profile.userId, false)
  const invite = () => {
    setIsWaiting(true)
    runAfterInteractions(() => void onPressInvite(profile).then(() => setIsWaiting(false)))
  }
  return (
    <UserOverview
      profile={profile}
      hasBorderBottom={false}
      containerStyle={styles.row}
      onPress={onPressUser}
      Trailing={
        isInvited ? (
          <Button
            disabled
            multilangLabel="orvex.group.invited"
            labelStyle={{ color: primary }}
            style={[styles.button, styles.invited]}
          />
        ) : (
          <Button
            multilangLabel="orvex.group.invite"
            isLoading={isWaiting}
            style={styles.button}
            onPress={invite}
          />
        )
      }
    />
  )
})

const styles = StyleSheet.create({
  row: { paddingHorizontal: Spacing.L },
  button: { width: 120, height: 32, minHeight: 32, marginLeft: Spacing.XLS - Spacing.L },
  // The button is disabled but not faded, because it only shows that the person is a member.
  invited: { backgroundColor: Colors.orange_09, opacity: 1 },
})
