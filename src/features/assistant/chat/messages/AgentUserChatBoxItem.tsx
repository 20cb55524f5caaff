import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { AppTheme, Radius, Spacing } from '@/design-system/theme/tokens'
import { useStores } from '@/foundation/state/useStores'
import type { AiChatbotMessage } from '../../model/AiChatbotModel'
import { AiChatBoxHelper } from '../../services/AiChatBoxHelper'
import { UserAttachmentCard } from './UserAttachmentCard'

/** A question with its attached files. */
export const AgentUserChatBoxItem = observer(function AgentUserChatBoxItem(props: {
  data: AiChatbotMessage
}) {
  const { messageForLanguage: text, userAttachments } = props.data
  const { aiChatbotStore: store } = useStores()
  const { primary } = useTheme()
  useEffect(() => {
    const mentioned = AiChatBoxHelper.extractMentionIds(text ?? '')
    if (mentioned.length) void store.ensureMentionAgentNames(mentioned)
  }, [store, text])

  return (
    <View style={styles.row} testID="question">
      <View style={styles.column}>
        {userAttachments.map((item, index) => (
          <UserAttachmentCard key={item.attachmentId ?? `${item.uri}_${index}`} item={item} />
        ))}
        {text?.trim() ? (
          <View style={[styles.bubble, { backgroundColor: primary }]}>
            <BaseText variant="subtitle2" textColor={AppTheme.neutral_1}>
              {AiChatBoxHelper.splitMentions(text).map((part, index) =>
                part.type === 'text' ? (
                  part.value
                ) : (
                  <BaseText
                    key={index}
                    variant="subtitle2"
                    fontStyle="semi-bold"
                    textColor={AppTheme.neutral_1}
                    style={styles.mention}
                  >
                    @{store.resolveAgentName(part.agentId)}
                  </BaseText>
                ),
              )}
            </BaseText>
          </View>
        ) : null}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { alignItems: 'flex-end', paddingHorizontal: Spacing.L, paddingVertical: Spacing.S },
  column: { alignItems: 'flex-end', gap: Spacing.XS, maxWidth: '80%' },
  bubble: {
    // Without a maximum width a long URL would not wrap.
    maxWidth: '100%',
    paddingHorizontal: Spacing.MS,
    paddingVertical: Spacing.XS,
    borderRadius: Radius.XS,
  },
  mention: { textDecorationLine: 'underline' },
})
