import { observer } from 'mobx-react-lite'
import { useDeferredValue, useMemo, useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { smallReach } from '@/design-system/buttons/thumbButton'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { showSnackBar } from '@/overlays/hosts/calls'
import { clipboard } from '@/platform/clipboard'
import { keyboard } from '@/platform/keyboard'
import type { AiChatbotMessage } from '../model/AiChatbotModel'
import type { AnswerFeedback } from '../model/records'
import { AiChatBoxHelper } from '../services/AiChatBoxHelper'
import { getCopyableMessage, parseMessageSegments } from './answerPieces'
import { downloadAnswer } from './downloadAnswer'
import { WrittenFeedbackDialog } from './WrittenFeedbackDialog'

/** Resolves with true when the server has accepted the feedback. */
export type SubmitFeedback = (feedback: AnswerFeedback) => Promise<boolean>

type Props = { data: AiChatbotMessage; onPressSubmitHelpUsImprove: SubmitFeedback }

const Buttons = observer(function Buttons({ data, onPressSubmitHelpUsImprove }: Props) {
  const [isWriting, setIsWriting] = useState(false)
  const [unsent, setUnsent] = useState('')
  const text = data.messageTemp
  // The answer was stopped before the server assigned an id, so it cannot be rated or exported.
  const isUnnamed = AiChatBoxHelper.isTempAiChatBot(data.id)
  const hasColleagueCard = useMemo(
    () => parseMessageSegments(text).some(({ kind }) => kind === 'ask_colleagues_tool'),
    [text],
  )

  const submit = async (feedback: Omit<AnswerFeedback, 'id'>) => {
    if (await onPressSubmitHelpUsImprove({ id: data.id, ...feedback })) {
      showSnackBar({ txMessage: 'copilot.youFeedbackSubmitted' })
    }
  }
  const onPressUseFul = () => {
    keyboard.dismiss()
    submit({ rating: 'LIKE' })
  }
  const onPressNotUseFul = () => {
    keyboard.dismiss()
    setIsWriting(true)
  }
  const onSendDislikeFeedback = (feedback: string) => {
    setIsWriting(false)
    setUnsent(feedback)
    submit({ rating: 'DISLIKE', feedback })
  }
  const onPressCopy = async () => {
    keyboard.dismiss()
    await clipboard.copyText(getCopyableMessage(text))
    showSnackBar({ txMessage: 'copilot.copySuccessfully' })
  }

  return (
    <>
      {hasColleagueCard || isUnnamed ? null : (
        <Button.Icon
          icon="Download"
          iconSize="L"
          iconColor={Colors.grey_05}
          hitSlop={smallReach}
          accessibilityLabel={translate('copilot.download')}
          onPress={() => downloadAnswer(data.id)}
        />
      )}
      {data.isNotUseful || isUnnamed ? null : (
        <Button.Like default={data.isUseful} disabled={data.isUseful} onPress={onPressUseFul} />
      )}
      {data.isUseful || isUnnamed ? null : (
        <Button.DisLike default={data.isNotUseful} disabled={data.isNotUseful} onPress={onPressNotUseFul} />
      )}
      {hasColleagueCard || !text ? null : (
        <Button.Icon
          icon="CopyChatBoxIcon"
          iconSize="XL"
          iconColor={Colors.grey_05}
          hitSlop={smallReach}
          accessibilityLabel={translate('general.copy')}
          onPress={onPressCopy}
        />
      )}
      {isWriting ? (
        <WrittenFeedbackDialog
          initial={unsent}
          onClose={() => setIsWriting(false)}
          onSend={onSendDislikeFeedback}
        />
      ) : null}
    </>
  )
})

/** The actions below a complete answer: download, rate and copy. */
export function AnswerFooter(props: Props) {
  // The buttons are slow, so they render after the answer. A row that is quickly scrolled past may never
  // render them.
  const areButtonsDrawn = useDeferredValue(true, false)
  return <View style={styles.row}>{areButtonsDrawn ? <Buttons {...props} /> : null}</View>
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XL,
    height: 24,
    paddingHorizontal: Spacing.L,
  },
})
