import { useState } from 'react'
// biome-ignore lint/style/noRestrictedImports: on phones, a reused row would first show its old icon
import { Animated, FlatList, View } from 'react-native'
import { SearchIcon } from '@/design-system/icons/SearchIcon'
import { FilterTags } from '@/design-system/inputs/FilterTags'
import { TextInput } from '@/design-system/inputs/TextInput'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { foldForSearch } from '@/foundation/helpers/plainText'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { KeyboardPadding } from '@/overlays/sheets/KeyboardPadding'
import type { PromptTopic } from '../../model/records'
import { PromptRow } from './PromptRow'
import { activeGalleries, getTopicName, getTranslation } from './promptTexts'

export type AgentPromptSheetProps = {
  /** All topics of the agent. */
  topics: PromptTopic[]
  language: string
  onSelectPrompt: (content: string) => void
}

const ALL = 'all'
const UNCATEGORIZED = 'uncategorized'

/** Returns a filter for the topics that belong to a chip. */
const isIn = (chip: string) => (topic: PromptTopic) =>
  chip === ALL || (topic.id === null ? chip === UNCATEGORIZED : topic.id === chip)

function chipsOf(topics: PromptTopic[], language: string) {
  const filled = topics.filter((topic) => activeGalleries(topic).length)
  return [
    { id: ALL, displayName: 'general.all' },
    ...(filled.some(({ id }) => id === null)
      ? [{ id: UNCATEGORIZED, displayName: 'copilot.unCategorized' }]
      : []),
    ...filled.flatMap((topic) =>
      topic.id === null ? [] : { id: topic.id, displayName: getTopicName(topic, language) },
    ),
  ]
}

/** The whole prompt library of an agent. */
export function AgentPromptSheet(props: AgentPromptSheetProps & { maxHeightAnimated?: MaxHeightAnimated }) {
  const { topics, language, onSelectPrompt, maxHeightAnimated } = props
  const { safeAreaInsets } = useCustomInset()
  const [search, setSearch] = useState('')
  const [chip, setChip] = useState(ALL)

  const wanted = foldForSearch(search)
  const prompts = topics
    .filter(isIn(chip))
    .flatMap(activeGalleries)
    .filter(({ promptTranslations }) =>
      foldForSearch(getTranslation(promptTranslations, language)?.name ?? '').includes(wanted),
    )

  return (
    <Animated.View style={maxHeightAnimated && { height: Animated.multiply(maxHeightAnimated, 0.86) }}>
      <View style={[styles.column, { paddingBottom: safeAreaInsets.bottom }]}>
        <BaseText
          variant="h4"
          fontStyle="semi-bold"
          multilangKey="copilot.suggestion_library"
          style={styles.side}
        />
        <View style={styles.side}>
          <TextInput
            placeholder={translate('copilot.searchPrompt')}
            prefix={<SearchIcon width={16} color={Colors.grey_05} />}
            showBtnClearText={false}
            debounceDuration={300}
            borderRadius={Radius.S}
            onChangeText={setSearch}
          />
        </View>
        <FilterTags tags={chipsOf(topics, language)} chosen={chip} onChoose={setChip} />
        <FlatList
          data={prompts}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <PromptRow prompt={item} language={language} onSelectPrompt={onSelectPrompt} />
          )}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={styles.list}
          ListEmptyComponent={
            <BaseText
              variant="subtitle2"
              textColor={Colors.grey_05}
              multilangKey="copilot.no_prompts_found"
              style={styles.empty}
            />
          }
          ListFooterComponent={<KeyboardPadding excludeBottomInset={0} />}
        />
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: Spacing.M },
  side: { paddingHorizontal: Spacing.L },
  list: { flex: 1 },
  empty: { paddingVertical: Spacing.XXXL, textAlign: 'center' },
})
