import type { FoundColleagues } from '@/features/contacts-support'
import { apiClient } from '@/foundation/http/apiClient'

export const SearchApi = {
  suggestColleague: (text: string) =>
    apiClient.post<FoundColleagues>('/search/api/search/suggest', { param: { s: text, sz: 20, src: 'HR' } }),
}
