import { type Colleague, ContactHelper } from '@/features/contacts-support'
import { orElse } from '@/foundation/helpers/orElse'
import { SearchApi } from '../api/SearchApi'

export const SearchServices = {
  /** Colleagues for what has been typed so far; none when the search fails. */
  suggestColleagues: orElse<Colleague[]>([])(async (text: string) => {
    if (!text.trim()) return []
    return ContactHelper.formatFoundColleagues((await SearchApi.suggestColleague(text)).data)
  }),
}
