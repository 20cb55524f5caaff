import { useRoute } from '@react-navigation/native'
import { comparer } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { GlobalStyle } from '@/design-system/theme/GlobalStyle'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useReaction } from '@/foundation/hooks/useReaction'
import { useParamWriter } from '@/foundation/navigation/useParamWriter'
import { withLocalState } from '@/foundation/state/withLocalState'
import { runAfterInteractions } from '@/platform/interactions'
import { HeaderGlobalSearch } from '../components/HeaderGlobalSearch'
import { GlobalSearchRecentList } from '../components/lists/GlobalSearchRecentList'
import { GlobalSearchSuggestionList } from '../components/lists/GlobalSearchSuggestionList'
import { ResultAll } from '../components/lists/ResultAll'
import { ResultFilter } from '../components/lists/ResultFilter'
import { type SearchParams, SearchVisit, useSearchVisit } from '../model/SearchVisit'

const useParams = () => useRoute().params as SearchParams | undefined

function useInitVisit() {
  const params = useParams()
  return useState(() => new SearchVisit(params))[0]
}

const GlobalSearchResult = observer(function GlobalSearchResult() {
  return useSearchVisit().keySearchType === 'all' ? <ResultAll /> : <ResultFilter />
})

const BODIES = {
  recent: GlobalSearchRecentList,
  suggestion: GlobalSearchSuggestionList,
  search: GlobalSearchResult,
}

/** The search screen: first the recent searches, then suggestions while the user types, then the results. */
const GlobalSearch = observer(function GlobalSearch() {
  const visit = useSearchVisit()
  const params = useParams()
  const { tell, takeTold } = useParamWriter<SearchParams>()
  useReaction(
    () => ({
      type: visit.keySearchType,
      searchWord: visit.screenType === 'search' ? visit.textSearch : undefined,
    }),
    tell,
    { equals: comparer.structural },
  )
  useEffect(() => {
    if (takeTold()) return
    // `SearchVisit` starts with the initial params. Only their search word is not yet in the recent searches.
    if (!params || (params === visit.routeParam && !params.searchWord)) return
    return runAfterInteractions(() => visit.updateRouteParams(params)).cancel
  }, [visit, params, takeTold])
  const Body = BODIES[visit.screenType]
  return (
    <View testID={TestIDs.globalSearch.screen} style={GlobalStyle.flex}>
      <HeaderGlobalSearch />
      <ScreenRootView showInternetOffScreen={visit.screenType === 'search'}>
        <Body />
      </ScreenRootView>
    </View>
  )
})

export default withLocalState(useInitVisit, GlobalSearch, { valueType: 'hook' })
