import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { Colleague } from '@/features/contacts-support'
import { ColleagueChooser } from '@/features/search/components'
import { ProjectRole, ProjectVisibility } from '@/foundation/constants/AppConstants'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { KeyboardPadding } from '@/overlays/sheets/KeyboardPadding'
import { ProjectFrame } from '../../components/ProjectFrame'
import { RoleChip } from '../../components/RoleChip'
import { useAccessChange } from '../../hooks/useAccessChange'
import { useOpenProject } from '../../hooks/useOpenProject'

type Props = {
  route: { params: RouteParams['projectAddMembers'] }
  navigation: { goBack(): void; isFocused(): boolean }
}

/** Lets the owner of a project add colleagues, each with a role. */
const ProjectAddMembersScreenInner = observer(function ProjectAddMembersScreenInner({
  route,
  navigation,
}: Props) {
  const { id } = route.params
  const { keyboardExcludeInset } = useCustomInset()
  const { store, state } = useOpenProject(id)
  const changeAccess = useAccessChange(id)
  const [people, setPeople] = useState<Colleague[]>([])
  // Keeps the role of a person who is removed from the selection, in case they are selected again.
  const [roles, setRoles] = useState<Readonly<Record<string, ProjectRole>>>({})
  const roleOf = (domain: string) => roles[domain] ?? ProjectRole.Viewer
  const chooseRole = (domain: string) =>
    showBottomSheet('projectRoleAction', {
      props: {
        currentRole: roleOf(domain),
        onSelectRole: (role: ProjectRole) => setRoles((held) => ({ ...held, [domain]: role })),
      },
    })

  const [apply, isApplying] = useOneCall(async () => {
    const added = people.map(({ domain }) => ({ domain, role: roleOf(domain) }))
    const isDone = await changeAccess((held) => {
      const isNew = ({ domain }: (typeof added)[0]) => !held.some((each) => each.domain === domain)
      return { visibility: ProjectVisibility.Specific, members: [...held, ...added.filter(isNew)] }
    })
    if (isDone && navigation.isFocused()) navigation.goBack()
  })

  return (
    <ProjectFrame txTitle="copilot.access_specific_people" state={state}>
      <KeyboardPadding excludeBottomInset={keyboardExcludeInset} style={styles.fill}>
        <ColleagueChooser
          chosen={people}
          onChange={setPeople}
          txPlaceholder="copilot.project_search_employee_placeholder"
          txHint="copilot.project_add_people_hint"
          searchingView={
            <BaseText
              variant="subtitle2"
              textColor={Colors.grey_05}
              multilangKey="copilot.project_searching"
            />
          }
          txNobody="copilot.project_no_results"
          members={new Set(store.projectMembers.map(({ domain }) => domain))}
          renderRole={(domain) => (
            <RoleChip role={roleOf(domain)} canChange onPress={() => chooseRole(domain)} />
          )}
          isApplying={isApplying}
          onApply={apply}
        />
      </KeyboardPadding>
    </ProjectFrame>
  )
})

export default ProjectAddMembersScreenInner

const styles = StyleSheet.create({ fill: { flex: 1 } })
