import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ArrowDropDown } from '@/design-system/icons/ArrowDropDown'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { navigate } from '@/foundation/navigation/navigationService'
import { showActionSheet, showBottomSheet } from '@/overlays/hosts/calls'
import type { GroupRecord } from '../../model/GroupRecord'
import {
  useIsMembershipChanging,
  useMutateJoinGroup,
  useMutateLeaveGroup,
} from '../../queries/useMutateMembership'
import { groupHeaderSizes } from './groupHeaderSizes'

const Arrow = () => <ArrowDropDown color={Colors.black_03} />

/** The buttons to join or leave a group and, for administrators, to invite people. */
export function GroupMembership({ group }: { group: GroupRecord }) {
  const { id, name, roleId } = group
  const { mutate: join } = useMutateJoinGroup()
  const { mutate: leave } = useMutateLeaveGroup()
  const isChanging = useIsMembershipChanging(id)
  const isMember = roleId !== 'ANONYMOUS'

  const askToLeave = () =>
    showActionSheet({
      txMessage: 'orvex.group.messageConfirmLeaveGroup',
      tOptionMessage: { groupName: name },
      txLabelConfirm: 'orvex.group.leaveGroup',
      onConfirm: () => leave(id),
    })

  return (
    <View style={styles.row}>
      <Button
        wrapContent
        testID="group-membership"
        multilangLabel={isMember ? 'orvex.group.joined' : 'orvex.group.join'}
        Trailing={isMember ? Arrow : undefined}
        isLoading={isChanging}
        busyColor={Colors.black_03}
        labelStyle={styles.label}
        style={[styles.button, styles.grey]}
        onPress={() =>
          isMember ? showBottomSheet('groupMoreActions', { props: { onLeaveGroup: askToLeave } }) : join(id)
        }
      />
      {roleId === 'ADMIN' ? (
        <Button
          wrapContent
          testID="group-invite"
          multilangLabel="orvex.group.invite"
          style={styles.button}
          onPress={() => navigate('searchColleagueExternalGroup', { excludeGroupId: id })}
        />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.L },
  button: { minHeight: groupHeaderSizes.button },
  grey: { backgroundColor: Colors.white_04 },
  label: { color: Colors.black_03 },
})
