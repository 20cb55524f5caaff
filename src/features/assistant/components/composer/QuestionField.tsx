import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { Pressable } from 'react-native'
import { MarkedField } from '@/design-system/inputs/MarkedField'
import { translate } from '@/design-system/text/translate'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import type { ComposerDraft } from './ComposerDraft'
import { splitMentionSegments } from './mentions'

const MAX_HEIGHT = responsiveHeight(120) - Spacing.S * 2

/** Where a question is written. Agents that are mentioned in it stand out. */
export const QuestionField = observer(function QuestionField({ draft }: { draft: ComposerDraft }) {
  const { aiChatbotStore: store } = useStores()
  const { primary } = useTheme()
  const { isMentionEnabled } = store
  const { mentionedAgents } = draft
  const cut = useMemo(
    () => (line: string) => splitMentionSegments(line, isMentionEnabled ? mentionedAgents : []),
    [isMentionEnabled, mentionedAgents],
  )
  const markStyle = useMemo(() => ({ color: primary, backgroundColor: Colors.orange_09 }), [primary])
  const placeholder = translate('copilot.askAnythingAbout')
  return (
    // A press beside the lines is meant for the field as well.
    <Pressable
      focusable={false}
      accessible={false}
      style={styles.box}
      onPress={() => draft.field.current?.focus()}
    >
      <MarkedField
        ref={draft.field}
        testID="question-field"
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        returnKeyType="send"
        submitBehavior="submit"
        value={draft.draftText}
        maxHeight={MAX_HEIGHT}
        cut={cut}
        markStyle={markStyle}
        onEdit={draft.edit}
        onSelect={draft.select}
        onSubmitEditing={() => draft.sendQuestion(draft.draftText)}
      />
    </Pressable>
  )
})

const styles = StyleSheet.create({
  box: { minHeight: responsiveHeight(40), paddingHorizontal: Spacing.XS, paddingVertical: Spacing.S },
})
