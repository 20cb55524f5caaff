import { Animated, ScrollView, View } from 'react-native'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { CapitalsTitle } from '@/overlays/sheets/CapitalsTitle'
import type { PromptTopic } from '../../model/records'
import { PromptRow } from './PromptRow'
import { activeGalleries, getTopicName } from './promptTexts'

export type AgentTopicPromptSheetProps = {
  topic: PromptTopic
  language: string
  onSelectPrompt: (content: string) => void
}

const MOST_WITHOUT_SCROLLING = 6

/** The prompts of one topic. */
export function AgentTopicPromptSheet(
  props: AgentTopicPromptSheetProps & { maxHeightAnimated?: MaxHeightAnimated },
) {
  const { topic, language, onSelectPrompt, maxHeightAnimated } = props
  const { safeAreaInsets } = useCustomInset()
  const prompts = activeGalleries(topic)
  const name = topic.id === null ? translate('copilot.suggestion_library') : getTopicName(topic, language)
  return (
    <Animated.View style={maxHeightAnimated && { maxHeight: Animated.multiply(maxHeightAnimated, 0.86) }}>
      <View style={[styles.column, { paddingBottom: safeAreaInsets.bottom }]}>
        <CapitalsTitle>{name}</CapitalsTitle>
        <ScrollView
          scrollEnabled={prompts.length > MOST_WITHOUT_SCROLLING}
          keyboardShouldPersistTaps="handled"
          style={styles.list}
        >
          {prompts.map((prompt) => (
            <PromptRow key={prompt.id} prompt={prompt} language={language} onSelectPrompt={onSelectPrompt} />
          ))}
        </ScrollView>
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  column: { flexShrink: 1 },
  list: { flexGrow: 0, flexShrink: 1 },
})
