import type { PromptGallery, PromptTopic } from '../../model/records'

type Translation = { language: string; name: string; content?: string }

/** The translation in the app's language, else in English, else the first one. Ignores empty ones. */
export function getTranslation<Entry extends Translation>(
  translations: Entry[] | undefined,
  language: string,
) {
  const filled = translations?.filter((entry) => entry?.name && entry.content !== '')
  return (
    filled?.find((entry) => entry.language === language) ??
    filled?.find((entry) => entry.language === 'en') ??
    filled?.[0]
  )
}

export const getTopicName = ({ topicTranslations }: PromptTopic, language: string) =>
  getTranslation(topicTranslations, language)?.name ?? ''

/** The prompts of a topic that users can choose. */
export const activeGalleries = ({ promptGalleries }: PromptTopic): PromptGallery[] =>
  (promptGalleries ?? []).filter((prompt) => prompt?.isActive && !prompt.isDeleted)
