import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { Pressable } from 'react-native'
import { MarkedField } from '@/design-system/inputs/MarkedField'
import type { MarkedFieldProps } from '@/design-system/inputs/useMarkedField'
import { translate } from '@/design-system/text/translate'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import type { ComposerDraft } from './ComposerDraft'
import { splitMentionSegments } from './mentions'

type Props = { draft: ComposerDraft }

const MAX_HEIGHT = responsiveHeight(120) - Spacing.S * 2

type TextProps = Props & Pick<MarkedFieldProps, 'cut' | 'markStyle' | 'placeholder'>

/** The only part that re-renders on every key press. */
const WrittenText = observer(function WrittenText({ draft, placeholder, ...look }: TextProps) {
  return (
    <MarkedField
      ref={draft.field}
      testID="question-field"
      placeholder={placeholder}
      accessibilityLabel={placeholder}
      returnKeyType="send"
      submitBehavior="submit"
      value={draft.draftText}
      maxHeight={MAX_HEIGHT}
      onEdit={draft.edit}
      onSelect={draft.select}
      onSubmitEditing={draft.submit}
      {...look}
    />
  )
})

const Field = observer(function Field({ draft }: Props) {
  const { aiChatbotStore: store } = useStores()
  useLanguage()
  const { primary } = useTheme()
  const { isMentionEnabled } = store
  const { mentionedAgents } = draft
  const cut = useMemo(
    () => (line: string) => splitMentionSegments(line, isMentionEnabled ? mentionedAgents : []),
    [isMentionEnabled, mentionedAgents],
  )
  const markStyle = useMemo(() => ({ color: primary, backgroundColor: Colors.orange_09 }), [primary])
  const placeholder = translate('copilot.askAnythingAbout')
  return <WrittenText draft={draft} cut={cut} markStyle={markStyle} placeholder={placeholder} />
})

/**
 * The text field for a question. Highlights mentioned agents. A press anywhere in the box focuses the field.
 */
export const QuestionField = ({ draft }: Props) => (
  <Pressable tabIndex={-1} accessible={false} style={styles.box} onPress={() => draft.field.current?.focus()}>
    <Field draft={draft} />
  </Pressable>
)

const styles = StyleSheet.create({
  box: { minHeight: responsiveHeight(40), paddingHorizontal: Spacing.XS, paddingVertical: Spacing.S },
})
