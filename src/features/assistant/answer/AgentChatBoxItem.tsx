import { comparer, computed } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useCallback, useMemo, useState } from 'react'
import { View } from 'react-native'
import { DotsLoading } from '@/design-system/feedback/DotsLoading'
import { MotionView } from '@/design-system/feedback/MotionView'
import { fadeIn } from '@/design-system/feedback/motion'
import { ErrorRoundedIcon } from '@/design-system/icons/ErrorRoundedIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { showMedia } from '@/overlays/hosts/calls'
import { PendingApprovalBanner } from '../approval/PendingApprovalBanner'
import type { AiChatbotMessage } from '../model/AiChatbotModel'
import type { MessageSegment } from '../model/segments'
import { AiChatBoxHelper } from '../services/AiChatBoxHelper'
import { AgentTextContent } from './AgentTextContent'
import { AnswerFooter, type SubmitFeedback } from './AnswerFooter'
import { pressLink } from './markdownActions'
import { GenerativeSkeleton, WAITING_HEIGHT } from './process/GenerativeSkeleton'
import { RevealContainer } from './RevealContainer'

export type AgentChatBoxItemProps = {
  data: AiChatbotMessage
  /** Only the last row of the chat shows suggested questions. */
  isLastConversationUser: boolean
  onPressSubmitHelpUsImprove: SubmitFeedback
  onPressSuggestion: (text: string) => void
}

const segmentsOf = (message: AiChatbotMessage): readonly MessageSegment[] =>
  message.displaySegments.length ? message.displaySegments : [{ type: 'text', content: message.messageTemp }]

function waitingStateOf(message: AiChatbotMessage) {
  const isGenerating = message.generativeStatus === 'generating'
  const hasText = Boolean(message.messageTemp.trim())
  return {
    isWaiting: isGenerating && !hasText,
    /** An answer from the history continues after the user's approval decision. */
    isResuming: isGenerating && hasText && message.isPendingFirstChunk && !message.segments.length,
    label: message.toolStatusLabel,
  }
}

/**
 * False if the answer was stopped or interrupted before any text arrived: there is nothing to rate, save or
 * copy.
 */
const hasAnswer = ({ id, messageTemp }: AiChatbotMessage) =>
  !AiChatBoxHelper.isTempAiChatBot(id) || messageTemp !== ''

/** The row of an answer: its content, and its actions once it is complete. */
export const AgentChatBoxItem = observer(function AgentChatBoxItem(props: AgentChatBoxItemProps) {
  const { data, isLastConversationUser, onPressSubmitHelpUsImprove, onPressSuggestion } = props
  const { segments, waitingState, openPicture } = useMemo(
    () => ({
      segments: computed(() => segmentsOf(data)),
      // Compared by value, so that new text does not re-render the whole row.
      waitingState: computed(() => waitingStateOf(data), { equals: comparer.structural }),
      openPicture: (source: string) => {
        const pictures = data.imagesMedia
        const index = pictures.findIndex(({ path }) => path === source)
        if (index >= 0) showMedia(pictures, index)
        else showMedia([{ id: source, path: source, type: 'image' }])
      },
    }),
    [data],
  )
  const { isWaiting, isResuming, label } = waitingState.get()
  const isGenerating = data.generativeStatus === 'generating'
  const [wasGenerating] = useState(isGenerating)
  const [hadText] = useState(!isWaiting)
  const [isUncovered, setIsUncovered] = useState(!isGenerating)
  const showActions = useCallback(() => setIsUncovered(true), [])
  // The same answer may continue after an approval decision, so its actions are hidden again.
  if (isGenerating && isUncovered) setIsUncovered(false)
  const footer =
    isUncovered && data.isFullyAnimationCompleted && hasAnswer(data) ? (
      <AnswerFooter data={data} onPressSubmitHelpUsImprove={onPressSubmitHelpUsImprove} />
    ) : null

  return (
    <View style={styles.row} testID="answer">
      {isWaiting ? (
        <GenerativeSkeleton label={label || undefined} />
      ) : (
        <View style={[styles.content, isGenerating && styles.generating]}>
          <RevealContainer
            animate={isGenerating}
            startsLive={isGenerating || (wasGenerating && data.displaySegments.length > 0)}
            startsAtEnd={hadText}
            onUncovered={showActions}
          >
            <AgentTextContent
              isGenerating={isGenerating}
              segmentsCompute={segments}
              showSuggestions={isLastConversationUser}
              onPressSuggestion={onPressSuggestion}
              onPressImage={openPicture}
              onPressLinkUrl={pressLink}
            />
          </RevealContainer>
          {isResuming ? (
            <View style={styles.resuming}>
              <DotsLoading duration={600} size={8} spacing={4} />
              {label ? <BaseText textColor={Colors.grey_05}>{label}</BaseText> : null}
            </View>
          ) : null}
          {data.hasPendingApproval ? <PendingApprovalBanner data={data} /> : null}
        </View>
      )}
      {data.isCutOff ? (
        <View style={styles.cutOff} testID="answer-cut-off">
          <ErrorRoundedIcon width={16} height={16} />
          <BaseText textColor={Colors.red_01} multilangKey="general.somethingWentWrong" />
        </View>
      ) : null}
      {footer && wasGenerating ? <MotionView motion={appear}>{footer}</MotionView> : footer}
    </View>
  )
})

const appear = fadeIn(300)

const styles = StyleSheet.create({
  row: { gap: Spacing.XS, paddingVertical: Spacing.S },
  content: { gap: Spacing.XS, paddingHorizontal: Spacing.L },
  generating: { minHeight: WAITING_HEIGHT },
  cutOff: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS, paddingHorizontal: Spacing.L },
  resuming: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
})
