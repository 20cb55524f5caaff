import { observer } from 'mobx-react-lite'
import { useCallback, useRef } from 'react'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import type { ProjectMember } from '@/features/assistant'
import { ProjectRole } from '@/foundation/constants/AppConstants'
import { push } from '@/foundation/navigation/navigationService'
import { leaveSheetFor, showAlertModal, showBottomSheet } from '@/overlays/hosts/calls'
import { MemberRow } from './MemberRow'
import { useMemberProfiles } from './memberProfiles'

type Props = {
  projectId: string
  members: ProjectMember[]
  isOwner: boolean
  /** Resolves with whether the change succeeded. */
  onChange: (change: (members: ProjectMember[]) => ProjectMember[]) => Promise<boolean>
  onRemoved: () => void
}

/** The people who have been given access individually. */
export const PeopleSection = observer(function PeopleSection(props: Props) {
  const { projectId, isOwner } = props
  const members = props.members.filter(({ role }) => role !== ProjectRole.Owner)
  const profiles = useMemberProfiles(members.map(({ domain }) => domain))
  const latest = useRef({ ...props, members, profiles })
  latest.current = { ...props, members, profiles }

  const changeMember = useCallback((domain: string) => {
    const { members, profiles, onChange, onRemoved } = latest.current
    const name = profiles.get(domain)?.displayName || domain
    const remove = async () => {
      if (await onChange((held) => held.filter((each) => each.domain !== domain))) onRemoved()
    }
    const askToRemove = () =>
      showAlertModal({
        variant: 'delete',
        title: translate('copilot.project_remove_member_title'),
        description: translate('copilot.project_remove_member_description', { domain: name }),
        leftBtnTitle: translate('general.cancel'),
        rightBtnTitle: translate('general.remove'),
        onPressRightBtn: remove,
      })
    showBottomSheet('projectRoleAction', {
      props: {
        title: name,
        currentRole: members.find((each) => each.domain === domain)?.role ?? ProjectRole.Viewer,
        onSelectRole: (role: ProjectRole) =>
          void onChange((held) => held.map((each) => (each.domain === domain ? { ...each, role } : each))),
        onRemove: () => leaveSheetFor(askToRemove),
      },
    })
  }, [])

  return (
    <View style={styles.people}>
      {isOwner ? (
        <Touchable
          testID="project-add-people"
          style={styles.search}
          onPress={() => push('projectAddMembers', { id: projectId })}
        >
          <SearchIcon width={16} height={16} color={Colors.grey_05} />
          <BaseText
            variant="subtitle2"
            textColor={Colors.grey_05}
            numberOfLines={1}
            multilangKey="copilot.project_search_people_placeholder"
            style={styles.fill}
          />
        </Touchable>
      ) : null}
      {members.map(({ domain, role }) => (
        <MemberRow
          key={domain}
          domain={domain}
          role={role}
          person={profiles.get(domain)}
          canChange={isOwner}
          onPress={changeMember}
        />
      ))}
      {members.length ? null : (
        <BaseText
          variant="body1"
          textColor={Colors.grey_05}
          multilangKey="copilot.project_no_members_yet"
          style={styles.nobody}
        />
      )}
    </View>
  )
})

const styles = StyleSheet.create({
  people: { gap: Spacing.XXS },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.S,
    minHeight: 44,
    marginBottom: Spacing.XXS,
    paddingHorizontal: Spacing.M,
    borderWidth: 1,
    borderColor: AppTheme.neutral_5,
    borderRadius: Radius.S,
  },
  fill: { flex: 1 },
  nobody: { paddingVertical: Spacing.L, textAlign: 'center' },
})
