import { memo, type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react'
import isEqual from 'react-fast-compare'
import { MarkedField } from '@/design-system/inputs/MarkedField'
import type { MarkedFieldHandle, MarkedFieldProps, TextEdit } from '@/design-system/inputs/useMarkedField'
import { Colors } from '@/design-system/theme/tokens'
import { showSnackBar } from '@/overlays/hosts/calls'
import {
  cutMarks,
  deleteMention,
  hashtagsOf,
  insertMention,
  type MentionCandidate,
  type MentionedUsers,
  mentionKeyword,
  toRawText,
  type WrittenText,
} from './mentionText'

export type CommentInputHandle = {
  /** Inserts a mention. `entry` holds one user by user id. */
  selectMentionUser: (entry: MentionedUsers) => void
  /** All users chosen so far, even if their names were deleted from the text. */
  getAllMentionedUser: () => MentionedUsers
  getAllHashtag: () => string[]
  /** Inserts an "@" at the caret. */
  manualMention: () => void
  focus: () => void
  blur: () => void
  /** Clears the text, but not the mentioned users. */
  clear: () => void
}

export type CommentText = {
  /** The text with a {{user id}} token for each mention. */
  raw: string
  /** The text with the names of the mentioned users. */
  formatted: string
}

type Own = 'ref' | 'value' | 'cut' | 'markStyle' | 'onEdit' | 'onSelect'

export type CommentInputProps = Omit<MarkedFieldProps, Own> & {
  ref?: Ref<CommentInputHandle>
  /** The initial text. A new value replaces the current text. */
  defaultValue?: string
  defaultMentioned?: MentionedUsers
  /** Receives the letters typed after an "@", or undefined if the caret is elsewhere. */
  onGetMentionUsers?: (keyword?: string) => void
  onChangeText?: (text: CommentText) => void
}

const markStyle = { color: Colors.orange_03 }

const toPeople = (mentioned: MentionedUsers = {}) =>
  new Map<string, MentionCandidate>(Object.entries(mentioned))

/** The text field for posts and comments, with mentions of colleagues. It holds its text itself. */
export const CommentInput = memo(function CommentInput(props: CommentInputProps) {
  const { ref, defaultValue = '', defaultMentioned, onGetMentionUsers, onChangeText, ...rest } = props
  const field = useRef<MarkedFieldHandle>(null)
  const [given, setGiven] = useState({ defaultValue, defaultMentioned })
  const [text, setText] = useState(defaultValue)
  const [people, setPeople] = useState(() => toPeople(defaultMentioned))
  if (given.defaultValue !== defaultValue || !isEqual(given.defaultMentioned, defaultMentioned)) {
    setGiven({ defaultValue, defaultMentioned })
    if (given.defaultValue !== defaultValue) setText(defaultValue)
    if (!isEqual(given.defaultMentioned, defaultMentioned)) setPeople(toPeople(defaultMentioned))
  }
  // Holds the latest values for calls that come before the next render.
  const now = useRef({ text, people, caret: 0 })
  Object.assign(now.current, { text, people })

  // biome-ignore lint/correctness/useExhaustiveDependencies: also reports a new default with equal text
  useEffect(() => {
    onChangeText?.({ raw: toRawText(text, people.values()), formatted: text })
  }, [text, people, defaultValue, onChangeText])

  useEffect(() => {
    now.current.caret = defaultValue.length
    if (defaultValue) field.current?.setCaret(defaultValue.length)
  }, [defaultValue])

  const names = useMemo(() => [...people.values()].map(({ displayName }) => displayName), [people])
  const cut = useMemo(() => cutMarks(names), [names])

  const follow = (caret: number) => {
    now.current.caret = caret
    onGetMentionUsers?.(mentionKeyword(now.current.text, caret))
  }
  const write = (next: string) => {
    now.current.text = next
    setText(next)
  }
  const replace = (next: WrittenText) => {
    write(next.text)
    field.current?.setCaret(next.caret)
    follow(next.caret)
  }

  useImperativeHandle(ref, () => ({
    selectMentionUser(entry) {
      const [userId, person] = Object.entries(entry)[0]
      const others = [...now.current.people].filter(([id]) => id !== userId)
      now.current.people = new Map([...others, [userId, person]])
      setPeople(now.current.people)
      field.current?.focus() // the suggestion was focused if it was chosen by keyboard
      replace(insertMention(now.current, person.displayName))
    },
    getAllMentionedUser: () => Object.fromEntries(now.current.people),
    getAllHashtag: () => hashtagsOf(now.current.text),
    manualMention() {
      const { text: whole, caret } = now.current
      replace({ text: `${whole.slice(0, caret)}@${whole.slice(caret)}`, caret: caret + 1 })
    },
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    clear: () => replace({ text: '', caret: 0 }),
  }))

  // A comment to edit may be longer than the limit. Android would cut it.
  const maxLength = rest.maxLength && Math.max(rest.maxLength, defaultValue.length)
  const edit = ({ text: edited, before, selection: { start, end } }: TextEdit) => {
    const left = deleteMention(now.current.text, before, edited, names)
    if (left) return replace(left)
    const inserted = edited.length - now.current.text.length + before.end - before.start
    // The field truncates a pasted text without telling the user.
    if (edited.length === maxLength && inserted > 1) {
      showSnackBar({ txMessage: 'orvex.post.textWasCut', tOptions: { limit: maxLength } })
    }
    write(edited)
    now.current.caret = end
    if (start === end) follow(end)
  }

  return (
    <MarkedField
      {...rest}
      maxLength={maxLength}
      ref={field}
      value={text}
      cut={cut}
      markStyle={markStyle}
      onEdit={edit}
      onSelect={({ start, end }) => {
        now.current.caret = end
        if (start === end) follow(end)
      }}
    />
  )
}, isEqual)
