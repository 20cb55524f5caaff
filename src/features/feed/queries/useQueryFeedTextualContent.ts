import { useQuery } from '@tanstack/react-query'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { decodeHTML, formatHTMLTag } from '@/foundation/helpers/richText'
import { UtilServices } from '@/foundation/utils/UtilServices'
import type { FeedItem } from '../model/FeedItem'
import { feedQueryKeys } from './feedQueryKeys'

interface TextRequest extends Pick<FeedItem, 'multilangContent' | 'defaultLang'> {
  feedId: string
  currentLang?: AppLanguageCode
}

/** Returns the text as written by the author, or undefined if it must be translated. */
function ownText({ currentLang, defaultLang, multilangContent }: Omit<TextRequest, 'feedId'>) {
  const defaultText = multilangContent[defaultLang]?.message
  if (!currentLang || !defaultText) return multilangContent[currentLang ?? defaultLang]?.message ?? ''
  return multilangContent[currentLang]?.message || undefined
}

export async function translatePost(message: string, language: string): Promise<string> {
  try {
    const text = decodeHTML(message)
    const translated = await UtilServices.translate(text, language)
    return translated === text ? message : formatHTMLTag(translated)
  } catch {
    return message
  }
}

/** The text of a post in the current language: the author's own text, or else a machine translation. */
export function useQueryFeedTextualContent(request: TextRequest) {
  const { feedId, currentLang, defaultLang, multilangContent } = request
  const own = ownText(request)
  const original = multilangContent[defaultLang]?.message ?? ''
  const { queryKey } = feedQueryKeys.textualContent(feedId, currentLang || defaultLang, defaultLang)
  const query = useQuery({
    // With the text itself, because its author may correct it.
    queryKey: [...queryKey, original],
    queryFn: () => translatePost(original, currentLang ?? defaultLang),
    enabled: own === undefined,
    notifyOnChangeProps: ['data', 'isLoading'],
  })
  return { data: own ?? query.data, isLoading: query.isLoading }
}
