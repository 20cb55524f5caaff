import { useState } from 'react'
import { View } from 'react-native'
import { useRefTextInput } from '@/design-system/inputs/useRefTextInput'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { FontFamily, FontSize, Spacing } from '@/design-system/theme/tokens'
import type { UserOverviewRecord } from '@/features/profiles'
import type { TextKey } from '@/i18n/textKeys'
import { NoteRow } from '@/overlays/sheets/NoteRow'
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
      <NoteRow
        ref={field}
        autoFocus={!isDelegation}
        initialNote={initialNote}
        canSubmit={!isDelegation || Boolean(colleague)}
        onChange={setNote}
        onSubmit={() => onSubmit(note, colleague?.domain)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  column: { flexShrink: 1, flexGrow: 1, gap: Spacing.M },
  heading: { paddingHorizontal: Spacing.L },
  title: { fontFamily: FontFamily.medium, fontSize: FontSize.MS },
})
