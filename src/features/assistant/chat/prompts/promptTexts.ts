import type { PromptGallery, PromptTopic } from '../../model/records'

/** The translation in the app's language, else in English, else the first one. */
export const getTranslation = <Entry extends { language: string }>(
  translations: Entry[] | undefined,
  language: string,
) =>
  translations?.find((entry) => entry?.language === language) ??
  translations?.find((entry) => entry?.language === 'en') ??
  translations?.[0]

export const getTopicName = ({ topicTranslations }: PromptTopic, language: string) =>
  getTranslation(topicTranslations, language)?.name ?? ''

/** The prompts of a topic that users can choose. */
export const activeGalleries = ({ promptGalleries }: PromptTopic): PromptGallery[] =>
  (promptGalleries ?? []).filter((prompt) => prompt?.isActive && !prompt.isDeleted)
