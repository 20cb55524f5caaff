import { makeAutoObservable, observable } from 'mobx'
import { type GlobalSearchKey, GlobalSearchKeys } from '@/foundation/constants/AppConstants'
import { truncateWhiteSpace } from '@/foundation/helpers/plainText'
import { currentRootStore } from '@/foundation/state/useStores'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { cleanGlobalSearchFilter } from '../queries/searchFilters'
import type { RecentData } from './GlobalSearchStore'
import type { Hit } from './hits'

export type SearchParams = {
  /** The source selected at first. It may come from a link and have any value. */
  type?: string
  /** The id of the group, for a search only in the posts of one group. */
  ca?: string
  /** The text to search for when the screen opens. */
  searchWord?: string
  /** The name shown in the placeholder of the search field. */
  textSearchIn?: string
}
export type SearchScreenType = 'recent' | 'suggestion' | 'search'

const sourceOf = (type?: string) =>
  (type && Object.hasOwn(GlobalSearchKeys, type) ? type : 'all') as GlobalSearchKey

/**
 * The state of one open search screen. A result can lead to a second search screen on top, so each has its
 * own, which is unchanged when the user goes back.
 */
export class SearchVisit {
  screenType: SearchScreenType = 'recent'
  textSearch = ''
  keySearchType: GlobalSearchKey
  routeParam: SearchParams
  /** True blurs the search field. */
  unFocusedHeader = false

  constructor(params: SearchParams = {}) {
    this.routeParam = params
    this.keySearchType = sourceOf(params.type)
    if (params.searchWord) {
      this.textSearch = params.searchWord
      this.screenType = 'search'
    }
    makeAutoObservable(this, { routeParam: observable.ref }, { autoBind: true })
  }

  private get recents() {
    return currentRootStore().globalSearchStore
  }

  /** The id of the list of recent searches. Searches within groups have a separate list. */
  get keyTab(): GlobalSearchKey {
    return this.routeParam.ca && this.routeParam.type ? this.keySearchType : 'all'
  }
  get isGlobalSearch() {
    return this.keyTab === 'all'
  }
  get recentDataByModule() {
    return (this.recents.recentData.get(this.keyTab)?.data ?? []).slice().reverse()
  }

  saveRecentText(text: string) {
    const value = truncateWhiteSpace(text)
    this.saveRecentObject({ key: value.toLocaleLowerCase(), value, type: 'text-only' })
  }
  saveRecentObject(entry: Omit<RecentData, 'tabFilter' | 'key'> & { key: unknown }) {
    this.recents.saveRecent({ ...entry, key: String(entry.key), tabFilter: this.keyTab })
  }
  /** Adds a hit to the recent searches if the user has opened it from the suggestions. */
  saveSuggestion(type: string, key: unknown, value: Hit) {
    if (this.screenType === 'suggestion') this.saveRecentObject({ type, key, value })
  }
  removeRecent(key: string) {
    this.recents.removeRecent(this.keyTab, key)
  }

  /** Without `text`, searches for the current text again. */
  onSubmitSearch(text?: string) {
    this.unFocusedHeader = true
    if (text) {
      this.textSearch = text
      this.saveRecentText(text)
    }
    this.screenType = 'search'
  }
  onClearTextSearch() {
    this.textSearch = ''
    this.screenType = 'recent'
  }
  onFocusHeader() {
    this.screenType = this.textSearch ? 'suggestion' : 'recent'
    this.unFocusedHeader = false
  }
  /** Called on every change of the search field. */
  onTextSearch(text: string) {
    if (text !== this.textSearch) this.screenType = text ? 'suggestion' : 'recent'
  }
  /** Called when the user pauses typing. */
  onChangeSearchKey(text: string) {
    this.textSearch = text
  }

  changeFilter(source: GlobalSearchKey) {
    const previous = this.keySearchType
    this.keySearchType = source
    if (this.screenType === 'search') this.onSubmitSearch()
    if (previous !== source) cleanGlobalSearchFilter(previous)
  }

  updateRouteParams(params: SearchParams = {}) {
    this.routeParam = params
    this.keySearchType = sourceOf(params.type)
    if (params.searchWord) this.onSubmitSearch(params.searchWord)
    else this.onClearTextSearch()
  }
}

export const useSearchVisit = () => useLocalStateContext<SearchVisit>()
