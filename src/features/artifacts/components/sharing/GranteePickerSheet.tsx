import { useState } from 'react'
import { Modal, ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { DotsLoading } from '@/design-system/feedback/DotsLoading'
import { LoadFailure } from '@/design-system/feedback/LoadFailure'
import { CloseIcon } from '@/design-system/icons/CloseIcon'
import { PlusIcon } from '@/design-system/icons/PlusIcon'
import { SearchBox } from '@/design-system/inputs/SearchBox'
import { ModalContent } from '@/design-system/layout/ModalContent'
import { PersonLine } from '@/design-system/layout/PersonLine'
import { ScreenFooter } from '@/design-system/layout/ScreenFooter'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import type { Colleague } from '@/features/contacts-support'
import { suggestedColleagues } from '@/features/search'
import { useBackHandler } from '@/foundation/hooks/useBackHandler'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { useTextSearch } from '@/foundation/query/useTextSearch'
import { KeyboardPadding } from '@/overlays/sheets/KeyboardPadding'
import { NewTemplateHeaderSheet } from '@/overlays/sheets/NewTemplateHeaderSheet'

type Props = {
  initialGrantees: Colleague[]
  onClose: () => void
  onApply: (people: Colleague[]) => void
}

/** Lists the colleagues who may open a link. Closed, the window forgets: each opening starts from the given list. */
export const GranteePickerSheet = ({ visible, ...props }: Props & { visible: boolean }) => (
  <Modal
    visible={visible}
    animationType="slide"
    statusBarTranslucent
    navigationBarTranslucent
    onRequestClose={props.onClose}
  >
    <ModalContent style={styles.content}>
      <Picker {...props} />
    </ModalContent>
  </Modal>
)

const isSame = (person: Colleague) => (other: Colleague) => other.domain === person.domain

function Picker({ initialGrantees, onClose, onApply }: Props) {
  const { orange_11 } = useTheme()
  const { top } = useCustomInset()
  const [chosen, setChosen] = useState(initialGrantees)
  const [text, setText] = useState('')
  const { found = [], isSearching, isFailed, retry } = useTextSearch(suggestedColleagues, text.trim())
  // In a browser the sheet below hears it as well.
  useBackHandler(() => {
    onClose()
    return false
  }, [onClose])
  const suggestions = found.filter((person) => !chosen.some(isSame(person)))

  const add = (person: Colleague) =>
    setChosen((people) => (people.some(isSame(person)) ? people : [...people, person]))
  const remove = (person: Colleague) => setChosen((people) => people.filter((each) => !isSame(person)(each)))
  const apply = () => {
    onApply(chosen)
    onClose()
  }
  return (
    <KeyboardPadding excludeBottomInset={0} style={[styles.window, { paddingTop: top }]}>
      <NewTemplateHeaderSheet
        txTitle="copilot.access_specific_people"
        isLeftAlignTitle
        isShowCloseIcon
        onClose={onClose}
      />
      <View style={styles.search}>
        <SearchBox
          txPlaceholder="copilot.search_employee_placeholder"
          autoCorrect={false}
          debounceDuration={300}
          onChangeText={setText}
        />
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
              <PersonRow key={person.domain} person={person} isChosen onPress={remove} />
            ))}
          </View>
        ) : (
          <BaseText
            variant="subtitle2"
            textColor={orange_11}
            multilangKey="copilot.add_specific_people_hint"
            style={styles.hint}
          />
        )}
        {suggestions.map((person) => (
          <PersonRow key={person.domain} person={person} onPress={add} />
        ))}
        {suggestions.length ? null : isSearching ? (
          <View style={styles.nobody}>
            <DotsLoading duration={600} size={10} spacing={4} />
          </View>
        ) : isFailed ? (
          <LoadFailure style={styles.failure} onRetry={retry} />
        ) : text.trim() ? (
          <View style={styles.nobody}>
            <BaseText
              variant="subtitle2"
              textColor={Colors.grey_05}
              multilangKey="general.noResultWereFound"
            />
          </View>
        ) : null}
      </ScrollView>
      <ScreenFooter>
        <Button multilangLabel="general.apply" onPress={apply} />
      </ScreenFooter>
    </KeyboardPadding>
  )
}

type RowProps = { person: Colleague; isChosen?: boolean; onPress: (person: Colleague) => void }

function PersonRow({ person, isChosen = false, onPress }: RowProps) {
  const { primary } = useTheme()
  const { displayName } = person
  return (
    <Touchable
      testID={isChosen ? 'grantee' : 'suggestion'}
      accessibilityLabel={isChosen ? `${translate('general.remove')} ${displayName}` : undefined}
      style={styles.row}
      onPress={() => onPress(person)}
    >
      <PersonLine {...person} name={displayName}>
        {isChosen ? (
          <CloseIcon width={14} height={14} color={Colors.grey_05} />
        ) : (
          <PlusIcon width={18} height={18} color={primary} />
        )}
      </PersonLine>
    </Touchable>
  )
}

const styles = StyleSheet.create((theme) => ({
  content: { flex: 1 },
  window: { flex: 1, backgroundColor: Colors.white_01 },
  search: { paddingVertical: Spacing.S, paddingHorizontal: Spacing.L },
  list: { flex: 1 },
  chosen: { paddingBottom: Spacing.XS, borderBottomWidth: 1, borderBottomColor: theme.neutral_4 },
  count: { paddingVertical: Spacing.XS, paddingHorizontal: Spacing.L, textTransform: 'uppercase' },
  hint: { paddingVertical: Spacing.XS, paddingHorizontal: Spacing.L },
  failure: { padding: Spacing.L },
  nobody: { alignItems: 'center', paddingVertical: Spacing.XXXL },
  row: { paddingHorizontal: Spacing.L },
}))
