import { type Colleague, ContactHelper } from '@/features/contacts-support'
import { orElse } from '@/foundation/helpers/orElse'
import type { SearchSource } from '@/foundation/query/useTextSearch'
import { SearchApi } from '../api/SearchApi'

async function suggestColleagues(text: string) {
  if (!text.trim()) return []
  return ContactHelper.formatFoundColleagues((await SearchApi.suggestColleague(text)).data)
}

export const SearchServices = {
  /** Colleagues for what has been typed so far; none when the search fails. */
  suggestColleagues: orElse<Colleague[]>([])(suggestColleagues),
}

/** The same for a list that looks people up while somebody types. */
export const suggestedColleagues: SearchSource<Colleague> = {
  queryKey: (text) => ['Search', 'suggestedColleagues', text],
  find: suggestColleagues,
  needsText: true,
}
