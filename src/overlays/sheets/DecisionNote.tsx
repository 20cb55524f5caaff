import { type ComponentProps, type ComponentType, useState } from 'react'
import { View } from 'react-native'
import { useRefTextInput } from '@/design-system/inputs/useRefTextInput'
import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { StyleSheet } from '@/design-system/theme/styles'
import { FontFamily, FontSize, Spacing } from '@/design-system/theme/tokens'
import { NoteRow } from './NoteRow'

type Finder<Person> = ComponentType<{
  delegateUser?: Person
  onSelectDelegateUser: (person?: Person) => void
  /** Called for the return key of the search field. */
  onSubmitEditing: () => void
}>

type Props<Person> = Pick<ComponentProps<typeof TextHighlighter>, 'txKey' | 'tOption' | 'boldWords'> & {
  /** Colour of the words that name the action. */
  color: string
  /** Search field for delegating the task. The note can only be sent after a colleague has been chosen. */
  Delegates?: Finder<Person>
  initialNote?: string
  /** `delegateToDomain` is the chosen colleague's account. Only given when delegating. */
  onSubmit: (note: string, delegateToDomain?: string) => void
}

/** Names the action that the user is about to take, with an input for a note to the others involved. */
export function DecisionNote<Person extends { domain: string }>(props: Props<Person>) {
  const { color, Delegates, initialNote = '', onSubmit, ...title } = props
  const [note, setNote] = useState(initialNote)
  const [colleague, setColleague] = useState<Person>()
  const field = useRefTextInput()
  return (
    <View style={styles.column}>
      <View style={styles.heading}>
        <TextHighlighter {...title} highlightStyle={{ color }} style={styles.title} />
      </View>
      {Delegates ? (
        <Delegates
          delegateUser={colleague}
          onSelectDelegateUser={setColleague}
          onSubmitEditing={() => field.current?.focus()}
        />
      ) : null}
      <NoteRow
        ref={field}
        autoFocus={!Delegates}
        initialNote={initialNote}
        canSubmit={!Delegates || Boolean(colleague)}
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
