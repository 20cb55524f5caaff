import { RefreshControl, ScrollView } from 'react-native'
import type { RefreshScrollView as RefreshScrollViewType } from './refreshScrollTypes'
import { scrollsToTop } from './scrollsToTop'
import { useRefreshSpinner } from './useRefreshSpinner'

// On an iPhone, only the content can be dragged, so a short one must fill the page.
const filling = { flexGrow: 1 }

export const RefreshScrollView: RefreshScrollViewType = (props) => {
  const { refreshing, onRefresh, contentContainerStyle, ...rest } = props
  const { isShown, pull } = useRefreshSpinner(refreshing, onRefresh)
  return (
    <ScrollView
      scrollsToTop={scrollsToTop}
      {...rest}
      contentContainerStyle={[filling, contentContainerStyle]}
      refreshControl={<RefreshControl refreshing={isShown} onRefresh={pull} />}
    />
  )
}
