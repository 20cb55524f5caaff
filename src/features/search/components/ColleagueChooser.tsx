import { type ReactNode, useLayoutEffect, useState } from 'react'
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
import { AppTheme, Colors, Spacing } from '@/design-system/theme/tokens'
import type { Colleague } from '@/features/contacts-support'
import { ignoreSecondTap } from '@/foundation/hooks/useCover'
import type { TextKey } from '@/i18n/textKeys'
import { useColleagueSearch } from './useColleagueSearch'

type Props = {
  chosen: Colleague[]
  onChange: (chosen: Colleague[]) => void
  txPlaceholder: TextKey
  /** The text shown until a colleague is selected. */
  txHint: TextKey
  hintColor?: string
  searchingView: ReactNode
  txNobody: TextKey
  /** The account names of people who already have access and cannot be selected. */
  members?: ReadonlySet<string>
  /** Renders the role beside the name of a selected colleague. */
  renderRole?: (domain: string) => ReactNode
  isApplying?: boolean
  onApply: () => void
}

/**
 * Selects the colleagues who get access to something, with a search field and an Apply button. Fills the
 * height of its parent.
 */
export function ColleagueChooser(props: Props) {
  const { chosen, onChange, members, renderRole, isApplying, onApply } = props
  const { primary } = useTheme()
  const [text, setText] = useState('')
  const search = useColleagueSearch(text)
  const isChosen = (domain: string) => chosen.some((each) => each.domain === domain)
  const suggestions = search.found.filter(({ domain }) => !isChosen(domain))

  const add = (person: Colleague) => {
    if (!isChosen(person.domain)) onChange([...chosen, person])
  }
  const remove = (domain: string) => onChange(chosen.filter((each) => each.domain !== domain))
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change moves the list under the finger
  useLayoutEffect(ignoreSecondTap, [chosen.length])
  return (
    <>
      <View style={styles.search}>
        <SearchBox txPlaceholder={props.txPlaceholder} onChangeText={setText} />
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
        {chosen.length ? (
          <View style={styles.chosen}>
            <BaseText
              fontStyle="semi-bold"
              textColor={Colors.grey_05}
              multilangKey="copilot.grantees_selected_count"
              multilangOptions={{ count: chosen.length }}
              style={styles.count}
            />
            {chosen.map((person) => (
              <View key={person.domain} testID="chosen-person" style={styles.row}>
                <PersonLine {...person} name={person.displayName}>
                  {renderRole?.(person.domain)}
                  <Touchable
                    hitSlop={12}
                    accessibilityLabel={`${translate('general.remove')} ${person.displayName}`}
                    onPress={() => remove(person.domain)}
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
            textColor={props.hintColor ?? Colors.grey_05}
            multilangKey={props.txHint}
            style={styles.hint}
          />
        )}
        {suggestions.map((person) => {
          const isMember = members?.has(person.domain)
          return (
            <Touchable
              key={person.domain}
              testID="suggestion"
              disabled={isMember}
              style={[styles.row, isMember && styles.member]}
              onPress={() => add(person)}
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
        })}
        {search.found.length || search.isBlank ? null : search.isFailed ? (
          <LoadFailure style={styles.row} onRetry={search.retry} />
        ) : (
          <View style={styles.nobody}>
            {search.isWaiting ? (
              props.searchingView
            ) : (
              <BaseText variant="subtitle2" textColor={Colors.grey_05} multilangKey={props.txNobody} />
            )}
          </View>
        )}
      </ScrollView>
      <ScreenFooter>
        <Button multilangLabel="general.apply" disabled={isApplying} onPress={onApply} />
      </ScreenFooter>
    </>
  )
}

const styles = StyleSheet.create({
  search: { paddingVertical: Spacing.M, paddingHorizontal: Spacing.L },
  list: { flex: 1 },
  chosen: {
    marginBottom: Spacing.XS,
    paddingBottom: Spacing.XS,
    borderBottomWidth: 1,
    borderBottomColor: AppTheme.neutral_4,
  },
  count: { paddingVertical: Spacing.XXS, paddingHorizontal: Spacing.L, textTransform: 'uppercase' },
  hint: { paddingVertical: Spacing.XXS, paddingHorizontal: Spacing.L },
  row: { paddingHorizontal: Spacing.L },
  member: { opacity: 0.5 },
  nobody: { alignItems: 'center', paddingVertical: Spacing.XXXL },
})
