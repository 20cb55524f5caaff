import { useIsFocused } from '@react-navigation/native'
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { Touchable } from '@/design-system/buttons/Touchable'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { isCovered } from '@/foundation/hooks/useCover'
import { useStores } from '@/foundation/state/useStores'
import type { AiChatbotMessage } from '../model/AiChatbotModel'
import { openApproval } from './openApproval'

/** Opens the assistant's pending request for approval. Each request also opens once by itself. */
export const PendingApprovalBanner = observer(function PendingApprovalBanner({
  data,
}: {
  data: AiChatbotMessage
}) {
  const { primary } = useTheme()
  const { aiChatbotStore: store } = useStores()
  const isFocused = useIsFocused()
  // Decisions always apply to the last message, so requests of older messages can no longer be answered.
  const isWaiting =
    data.hasPendingApproval && data.generativeStatus !== 'generating' && store.lastMessage === data
  const opensByItself =
    isWaiting &&
    isFocused &&
    !data.hasAutoOpenedApproval &&
    data.pendingClarificationQuestions?.length !== 0 &&
    // It would replace an open sheet, or open unseen beneath a dialog or a picture.
    !isCovered()

  useEffect(() => {
    if (!opensByItself) return
    data.markApprovalAutoOpened()
    openApproval(data, store, { ignoresEarlyTaps: true })
  }, [data, store, opensByItself])

  if (!isWaiting) return null
  return (
    <Touchable
      testID="approval-banner"
      hitSlop={6}
      style={styles.label}
      onPress={() => openApproval(data, store)}
    >
      <BaseText
        variant="subtitle2"
        fontStyle="medium"
        multilangKey="copilot.approval_needed_banner"
        textColor={primary}
      />
    </Touchable>
  )
})

const styles = StyleSheet.create({
  label: {
    alignSelf: 'flex-start',
    paddingVertical: Spacing.XS,
    paddingHorizontal: Spacing.M,
    borderRadius: Radius.S,
    backgroundColor: Colors.orange_09,
  },
})
