import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import type { AiChatbotMessage } from '../../model/AiChatbotModel'

/** The row of a question. */
export const AgentUserChatBoxItem = observer(function AgentUserChatBoxItem(props: {
  data: AiChatbotMessage
}) {
  const { neutral_1 } = useTheme()
  const text = props.data.messageForLanguage
  if (!text) return null
  return (
    <View style={styles.row} testID="question">
      <View style={styles.bubble}>
        <BaseText variant="subtitle2" textColor={neutral_1}>
          {text}
        </BaseText>
      </View>
    </View>
  )
})

const styles = StyleSheet.create((theme) => ({
  row: { alignItems: 'flex-end', paddingHorizontal: Spacing.L, paddingVertical: Spacing.S },
  bubble: {
    maxWidth: '80%',
    paddingHorizontal: Spacing.MS,
    paddingVertical: Spacing.XS,
    borderRadius: Radius.XS,
    backgroundColor: theme.primary,
  },
}))
