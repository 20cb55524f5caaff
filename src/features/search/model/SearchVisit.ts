import { makeAutoObservable, observable } from 'mobx'
import { type GlobalSearchKey, GlobalSearchKeys } from '@/foundation/constants/AppConstants'
import { truncateWhiteSpace } from '@/foundation/helpers/plainText'
import { currentRootStore } from '@/foundation/state/useStores'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { cleanGlobalSearchFilter } from '../queries/searchFilters'
import type { RecentData } from './GlobalSearchStore'
import type { Hit } from './hits'

export type SearchParams = {
  /** The source to begin with. A link may name anything. */
  type?: string
  /** The group whose posts the search stays in. */
  ca?: string
  /** Searched for at once. */
  searchWord?: string
  /** The name of what is searched, for the placeholder. */
  textSearchIn?: string
}
export type SearchScreenType = 'recent' | 'suggestion' | 'search'

const sourceOf = (type?: string) =>
  (type && Object.hasOwn(GlobalSearchKeys, type) ? type : 'all') as GlobalSearchKey

/**
 * One open search. A found page may lead to a search of its own; whoever comes back from there finds the first one as
 * it was.
 */
export class SearchVisit {
  screenType: SearchScreenType = 'recent'
  textSearch = ''
  keySearchType: GlobalSearchKey
  routeParam: SearchParams
  /** The text box gives up its focus. */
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

  /** Searches within a group have their own recent ones, all others share theirs. */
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
  /** What is opened from the suggestions can be found again among the recent searches. */
  saveSuggestion(type: string, key: unknown, value: Hit) {
    if (this.screenType === 'suggestion') this.saveRecentObject({ type, key, value })
  }
  removeRecent(key: string) {
    this.recents.removeRecent(this.keyTab, key)
  }

  /** Without a text the one of before is searched for. */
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
  /** With every key. */
  onTextSearch(text: string) {
    if (text !== this.textSearch) this.screenType = text ? 'suggestion' : 'recent'
  }
  /** Once typing rests. */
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
