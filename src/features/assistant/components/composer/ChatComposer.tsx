import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { TextInput } from '@/design-system/inputs/TextInput'
import { useRefTextInput } from '@/design-system/inputs/useRefTextInput'
import { translate } from '@/design-system/text/translate'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import type { ComposerDraft } from './ComposerDraft'

type Props = { draft: ComposerDraft; sendQuestion: (text: string) => void }

/** Where a question is written and sent, and its answer stopped. */
export const ChatComposer = observer(function ChatComposer({ draft, sendQuestion }: Props) {
  const { aiChatbotStore: store } = useStores()
  const field = useRefTextInput()
  const isAnswering = store.isLoadingGenerative

  useEffect(() => {
    draft.showInField = (text) => field.current?.setText(text)
    draft.focusField = () => field.current?.focus()
  }, [draft, field])

  const send = () => sendQuestion(draft.draftText)
  // Keyboards with a return key in a browser; phones report it as a submit.
  const pressKey = (event: any) => {
    if (event.key !== 'Enter' || event.shiftKey || event.nativeEvent.isComposing) return
    event.preventDefault()
    send()
  }
  return (
    <View style={styles.card}>
      <View style={styles.field}>
        <TextInput
          ref={field}
          testID="question-field"
          multiline
          isDynamicHeight
          showBtnClearText={false}
          placeholder={translate('copilot.askAnythingAbout')}
          accessibilityLabel={translate('copilot.askAnythingAbout')}
          returnKeyType="send"
          submitBehavior="submit"
          styleWrapper={styles.box}
          textStyle={styles.text}
          onChangeText={draft.type}
          onSubmitEditing={send}
          onKeyPress={pressKey}
        />
      </View>
      <Button.SendChatAIBoxButton
        testID="send-question"
        isLoading={isAnswering}
        disabled={!isAnswering && !draft.draftText.trim()}
        onPress={() => (isAnswering ? store.pauseGeneration() : send())}
      />
    </View>
  )
})

const styles = StyleSheet.create((theme) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: Spacing.XS,
    paddingLeft: Spacing.M,
    paddingRight: Spacing.XXS,
    paddingVertical: Spacing.XXS,
    borderWidth: 1,
    borderColor: theme.neutral_5,
    borderRadius: 24,
    backgroundColor: Colors.white_01,
  },
  field: { flex: 1 },
  box: { borderWidth: 0, paddingHorizontal: 0, minHeight: responsiveHeight(36) },
  text: { maxHeight: responsiveHeight(120) },
}))
