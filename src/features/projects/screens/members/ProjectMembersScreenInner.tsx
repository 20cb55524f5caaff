import { observer } from 'mobx-react-lite'
import { useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { ChainLinkIcon } from '@/design-system/icons/ChainLinkIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import { ProjectRole, ProjectVisibility } from '@/foundation/constants/AppConstants'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { ProjectFrame } from '../../components/ProjectFrame'
import { RoleChip } from '../../components/RoleChip'
import { useAccessChange } from '../../hooks/useAccessChange'
import { useOpenProject } from '../../hooks/useOpenProject'
import { AccessControl } from './AccessControl'
import { JoinLinkCard } from './JoinLinkCard'
import { PeopleSection } from './PeopleSection'
import { QrCard } from './QrCard'
import { useJoinLink } from './useJoinLink'

const { Private, Org, Specific } = ProjectVisibility

const Link = () => <ChainLinkIcon width={16} height={16} color={Colors.white_01} />

/** A project's access settings and join link. Only the owner can change them. */
const ProjectMembers = observer(function ProjectMembers({ id }: { id: string }) {
  const { bottom } = useCustomInset()
  // Refetch: people may have joined by the link at any time.
  const { store, detail, state } = useOpenProject(id, { startsFresh: true })
  const changeAccess = useAccessChange(id)
  const joinLink = useJoinLink(id)
  /** The visibility that was selected, while its request is pending. */
  const [pressed, setPressed] = useState<ProjectVisibility>()
  const presses = useRef(0)
  const isOwner = detail?.role === ProjectRole.Owner
  const visibility = pressed ?? store.projectVisibility ?? Private

  const choose = async (value: ProjectVisibility) => {
    if (value === visibility) return
    const press = ++presses.current
    setPressed(value)
    const hasChanged = await changeAccess(
      value === Private ? {} : (members) => ({ visibility: Specific, members }),
    )
    if (press === presses.current) setPressed(undefined)
    // Otherwise those who have lost access could return by the link.
    if (hasChanged && value === Private) void joinLink.turnOff()
  }
  const chooseOrgRole = () =>
    showBottomSheet('projectRoleAction', {
      props: {
        title: translate('copilot.project_default_role'),
        currentRole: store.projectOrgRole ?? ProjectRole.Viewer,
        onSelectRole: (role: ProjectRole) => void changeAccess({ visibility: Org, role }),
      },
    })

  return (
    <ProjectFrame txTitle="copilot.project_members_title" state={state}>
      <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + Spacing.L }]}>
        <BaseText variant="subtitle1" fontStyle="semi-bold" multilangKey="copilot.who_has_access" />
        <AccessControl value={visibility} disabled={!isOwner} onPress={choose} />
        {visibility === Org ? (
          <View style={styles.row}>
            <BaseText variant="subtitle2" multilangKey="copilot.project_default_role" />
            <RoleChip role={store.projectOrgRole} canChange={isOwner} onPress={chooseOrgRole} />
          </View>
        ) : null}
        {visibility === Specific ? (
          <PeopleSection
            projectId={id}
            members={store.projectMembers}
            isOwner={isOwner}
            onChange={(change) =>
              changeAccess((members) => ({ visibility: Specific, members: change(members) }))
            }
            // Otherwise the removed person could return by the link.
            onRemoved={joinLink.turnOff}
          />
        ) : null}

        <View style={styles.line} />
        <BaseText variant="subtitle1" fontStyle="semi-bold" multilangKey="copilot.project_share_via_link" />
        <JoinLinkCard joinLink={joinLink} isOwner={isOwner} />
        {joinLink.address ? <QrCard address={joinLink.address} /> : null}
        {isOwner && !joinLink.address && joinLink.isKnown ? (
          <View style={styles.row}>
            <Button
              multilangLabel="copilot.project_create_link"
              Leading={Link}
              disabled={!joinLink.mayCreate}
              style={joinLink.mayCreate ? undefined : styles.locked}
              onPress={joinLink.create}
            />
          </View>
        ) : null}
      </ScrollView>
    </ProjectFrame>
  )
})

type Props = { route: { params: RouteParams['projectMembers'] } }

/** `key` resets the state when the route changes to another project. */
export default function ProjectMembersScreenInner({ route }: Props) {
  return <ProjectMembers key={route.params.id} id={route.params.id} />
}

const styles = StyleSheet.create({
  page: { gap: Spacing.M, padding: Spacing.L },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  line: { height: 1, marginVertical: Spacing.XS, backgroundColor: AppTheme.neutral_4 },
  locked: { opacity: 0.6 },
})
