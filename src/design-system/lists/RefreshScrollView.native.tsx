import { RefreshControl, ScrollView } from 'react-native'
import type { RefreshScrollView as RefreshScrollViewType } from './refreshScrollTypes'
import { scrollsToTop } from './scrollsToTop'
import { useRefreshSpinner } from './useRefreshSpinner'

export const RefreshScrollView: RefreshScrollViewType = ({ refreshing, onRefresh, ...rest }) => {
  const { isShown, pull } = useRefreshSpinner(refreshing, onRefresh)
  return (
    <ScrollView
      scrollsToTop={scrollsToTop}
      {...rest}
      refreshControl={<RefreshControl refreshing={isShown} onRefresh={pull} />}
    />
  )
}
