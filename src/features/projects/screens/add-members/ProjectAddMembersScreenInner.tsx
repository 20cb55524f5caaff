import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { CloseIcon } from '@/design-system/icons/CloseIcon'
import { PlusIcon } from '@/design-system/icons/PlusIcon'
import { SearchBox } from '@/design-system/inputs/SearchBox'
import { PersonLine } from '@/design-system/layout/PersonLine'
import { ScreenFooter } from '@/design-system/layout/ScreenFooter'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { Colleague } from '@/features/contacts-support'
import { ProjectRole, ProjectVisibility } from '@/foundation/constants/AppConstants'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import { showBottomSheet } from '@/overlays/hosts/calls'
import { KeyboardPadding } from '@/overlays/sheets/KeyboardPadding'
import { ProjectFrame } from '../../components/ProjectFrame'
import { RoleChip } from '../../components/RoleChip'
import { useAccessChange } from '../../hooks/useAccessChange'
import { useColleagueSearch } from '../../hooks/useColleagueSearch'
import { useHeldProject } from '../../hooks/useHeldProject'

type Props = {
  route: { params: RouteParams['projectAddMembers'] }
  navigation: { goBack(): void; isFocused(): boolean }
}

/** The people to let in. A role outlives its person's removal from the list: picked again, the person has it again. */
function usePicks() {
  const [people, setPeople] = useState<Colleague[]>([])
  const [roles, setRoles] = useState<Readonly<Record<string, ProjectRole>>>({})
  const roleOf = (domain: string) => roles[domain] ?? ProjectRole.Viewer
  return {
    people,
    roleOf,
    has: (domain: string) => people.some((each) => each.domain === domain),
    add: (person: Colleague) =>
      setPeople((held) => (held.some(({ domain }) => domain === person.domain) ? held : [...held, person])),
    remove: (domain: string) => setPeople((held) => held.filter((each) => each.domain !== domain)),
    chooseRole: (domain: string) =>
      showBottomSheet('projectRoleAction', {
        props: {
          currentRole: roleOf(domain),
          onSelectRole: (role: ProjectRole) => setRoles((held) => ({ ...held, [domain]: role })),
        },
      }),
  }
}

/** The owner of a project lets colleagues in, each with a role. */
const ProjectAddMembersScreenInner = observer(function ProjectAddMembersScreenInner({
  route,
  navigation,
}: Props) {
  const { id } = route.params
  const { keyboardExcludeInset } = useCustomInset()
  const { store, detail, ...state } = useHeldProject(id)
  const changeAccess = useAccessChange(id)
  const [text, setText] = useState('')
  const search = useColleagueSearch(text)
  const picks = usePicks()
  const members = new Set(store.projectMembers.map(({ domain }) => domain))
  const suggestions = search.found.filter(({ domain }) => !picks.has(domain))

  const [apply, isApplying] = useOneCall(async () => {
    const added = picks.people.map(({ domain }) => ({ domain, role: picks.roleOf(domain) }))
    const isDone = await changeAccess((held) => {
      const isNew = ({ domain }: (typeof added)[0]) => !held.some((each) => each.domain === domain)
      return { visibility: ProjectVisibility.Specific, members: [...held, ...added.filter(isNew)] }
    })
    if (isDone && navigation.isFocused()) navigation.goBack()
  })

  return (
    <ProjectFrame
      txTitle="copilot.access_specific_people"
      isWaiting={state.isWaiting}
      isFailed={state.isFailed}
      onRetry={state.retry}
    >
      <KeyboardPadding excludeBottomInset={keyboardExcludeInset} style={styles.fill}>
        <View style={styles.search}>
          <SearchBox
            txPlaceholder="copilot.project_search_employee_placeholder"
            autoCorrect={false}
            onChangeText={setText}
          />
        </View>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.fill}>
          {picks.people.length ? (
            <View style={styles.picked}>
              <BaseText
                fontStyle="semi-bold"
                textColor={Colors.grey_05}
                multilangKey="copilot.grantees_selected_count"
                multilangOptions={{ count: picks.people.length }}
                style={styles.count}
              />
              {picks.people.map((person) => (
                <View key={person.domain} testID="picked-person" style={styles.row}>
                  <PersonLine {...person} name={person.displayName}>
                    <RoleChip
                      role={picks.roleOf(person.domain)}
                      canChange
                      onPress={() => picks.chooseRole(person.domain)}
                    />
                    <Touchable
                      hitSlop={12}
                      accessibilityLabel={`${translate('general.remove')} ${person.displayName}`}
                      onPress={() => picks.remove(person.domain)}
                    >
                      <CloseIcon width={14} height={14} color={Colors.grey_05} />
                    </Touchable>
                  </PersonLine>
                </View>
              ))}
            </View>
          ) : (
            <BaseText
              variant="subtitle2"
              textColor={Colors.grey_05}
              multilangKey="copilot.project_add_people_hint"
              style={styles.hint}
            />
          )}
          {suggestions.map((person) => (
            <Suggestion
              key={person.domain}
              person={person}
              isMember={members.has(person.domain)}
              onPress={picks.add}
            />
          ))}
          {suggestions.length || search.isBlank ? null : search.isFailed ? (
            <LoadFailure style={styles.row} onRetry={search.retry} />
          ) : (
            <BaseText
              variant="subtitle2"
              textColor={Colors.grey_05}
              multilangKey={search.isWaiting ? 'copilot.project_searching' : 'copilot.project_no_results'}
              style={styles.nobody}
            />
          )}
        </ScrollView>
        <ScreenFooter>
          <Button multilangLabel="general.apply" disabled={isApplying} onPress={apply} />
        </ScreenFooter>
      </KeyboardPadding>
    </ProjectFrame>
  )
})

export default ProjectAddMembersScreenInner

type SuggestionProps = { person: Colleague; isMember: boolean; onPress: (person: Colleague) => void }

function Suggestion({ person, isMember, onPress }: SuggestionProps) {
  const { primary } = useTheme()
  return (
    <Touchable
      testID="suggestion"
      disabled={isMember}
      style={[styles.row, isMember && styles.member]}
      onPress={() => onPress(person)}
    >
      <PersonLine {...person} name={person.displayName}>
        {isMember ? (
          <BaseText textColor={Colors.grey_05} multilangKey="copilot.project_already_has_access" />
        ) : (
          <PlusIcon width={18} height={18} color={primary} />
        )}
      </PersonLine>
    </Touchable>
  )
}

const styles = StyleSheet.create((theme) => ({
  fill: { flex: 1 },
  search: { paddingVertical: Spacing.M, paddingHorizontal: Spacing.L },
  picked: {
    marginBottom: Spacing.XS,
    paddingBottom: Spacing.XS,
    borderBottomWidth: 1,
    borderBottomColor: theme.neutral_4,
  },
  count: { paddingVertical: Spacing.XXS, paddingHorizontal: Spacing.L, textTransform: 'uppercase' },
  hint: { paddingVertical: Spacing.XXS, paddingHorizontal: Spacing.L },
  row: { paddingHorizontal: Spacing.L },
  member: { opacity: 0.5 },
  nobody: { paddingVertical: Spacing.XXXL, textAlign: 'center' },
}))
