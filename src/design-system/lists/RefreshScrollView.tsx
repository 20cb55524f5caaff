import { useImperativeHandle, useRef } from 'react'
import { ScrollView, View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { PullToRefresh } from './PullToRefresh'
import type { RefreshScrollView as RefreshScrollViewType } from './refreshScrollTypes'
import { useRefreshSpinner } from './useRefreshSpinner'

export const RefreshScrollView: RefreshScrollViewType = ({ ref, refreshing, onRefresh, style, ...rest }) => {
  const scrollView = useRef<ScrollView & { getScrollableNode(): HTMLElement }>(null)
  useImperativeHandle(ref, () => scrollView.current!)
  const { isShown, pull } = useRefreshSpinner(refreshing, onRefresh)
  return (
    <View style={styles.page}>
      <ScrollView ref={scrollView} {...rest} style={[styles.scroller, style]} />
      <PullToRefresh scrollView={scrollView} isRefreshing={isShown} onRefresh={pull} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  // Disables the browser's own pull-to-refresh, and its Back gesture on horizontal swipes.
  scroller: { overscrollBehavior: 'contain', touchAction: 'pan-y pinch-zoom' },
})
