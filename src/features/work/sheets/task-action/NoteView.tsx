import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { TextInput } from '@/design-system/inputs/TextInput'
import { useRefTextInput } from '@/design-system/inputs/useRefTextInput'
import { MovingView } from '@/design-system/layout/MovingView'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontFamily, FontSize, Radius, Spacing } from '@/design-system/theme/tokens'
import type { UserOverviewRecord } from '@/features/profiles'
import type { TextKey } from '@/i18n/textKeys'
import { getActingText, getColorByAction } from '../../services/display'
import type { TaskActionSheetProps } from '../TaskActionSheet'
import { DelegateSearchView } from './DelegateSearchView'

const ACTING_WORDS: TextKey[] = ['work.approving', 'work.received', 'work.rejecting', 'work.delegating']

/** What the person is about to do, and a line for the others to read. */
export function NoteView({ actionType, taskId, initialNote = '', onSubmit }: TaskActionSheetProps) {
  const [note, setNote] = useState(initialNote)
  const [colleague, setColleague] = useState<UserOverviewRecord>()
  const field = useRefTextInput()
  const isDelegation = actionType === 'DELEGATE'
  const canSubmit = !isDelegation || Boolean(colleague)
  const submit = () => {
    if (canSubmit) onSubmit(note, colleague?.domain)
  }
  return (
    <View style={styles.column}>
      <View style={styles.heading}>
        <TextHighlighter
          txKey="work.actionTask"
          tOption={{ actionType: getActingText(actionType).toLowerCase(), taskId: `#${taskId}` }}
          boldWords={ACTING_WORDS.map((key) => translate(key))}
          highlightStyle={{ color: getColorByAction(actionType) }}
          style={styles.title}
        />
      </View>
      {isDelegation ? (
        <DelegateSearchView
          delegateUser={colleague}
          onSelectDelegateUser={setColleague}
          onSubmitEditing={() => field.current?.focus()}
        />
      ) : null}
      <View style={styles.row}>
        <View style={styles.field}>
          <TextInput
            ref={field}
            autoFocus={!isDelegation}
            isDynamicHeight
            multiline
            showBtnClearText={false}
            placeholder={translate('work.leaveANote')}
            initValue={initialNote}
            textStyle={styles.text}
            styleWrapper={styles.box}
            onChangeText={setNote}
            returnKeyType="send"
            submitBehavior="submit"
            // Browsers know the older name alone.
            blurOnSubmit
            onSubmitEditing={submit}
          />
        </View>
        <MovingView>
          <Button.SubmitNote testID="send-note" disabled={!canSubmit} onPress={submit} />
        </MovingView>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  column: { flexShrink: 1, flexGrow: 1, gap: Spacing.M },
  heading: { paddingHorizontal: Spacing.L },
  title: { fontFamily: FontFamily.medium, fontSize: FontSize.MS },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, paddingHorizontal: Spacing.L },
  field: { flex: 1 },
  box: {
    borderWidth: 0,
    borderRadius: Radius.MS,
    paddingVertical: Spacing.XXXS,
    backgroundColor: Colors.white_02,
  },
  text: { maxHeight: 100 },
})
