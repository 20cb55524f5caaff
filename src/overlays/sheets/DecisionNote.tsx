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
  /** The return key of the search field. */
  onSubmitEditing: () => void
}>

type Props<Person> = Pick<ComponentProps<typeof TextHighlighter>, 'txKey' | 'tOption' | 'boldWords'> & {
  /** Of the words that name the action. */
  color: string
  /** Given when somebody else is to take over: nothing can be sent before they are chosen. */
  Delegates?: Finder<Person>
  initialNote?: string
  /** The account of a colleague comes with a delegation alone. */
  onSubmit: (note: string, delegateToDomain?: string) => void
}

/** What the person is about to do, and a line for the others to read. */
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
