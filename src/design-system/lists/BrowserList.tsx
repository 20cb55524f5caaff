import { LegendList } from '@legendapp/list/react-native'
import {
  type ComponentType,
  type ReactElement,
  type RefObject,
  useCallback,
  useRef,
  useSyncExternalStore,
} from 'react'
import { View } from 'react-native'
import { buttonsKeepFocus } from '@/design-system/inputs/keepsFocus'
import { StyleSheet } from '@/design-system/theme/styles'
import { domProps, domStyle } from './domProps'
import { PullToRefresh } from './PullToRefresh'
import type { VirtualList } from './virtualListTypes'

// In a browser, `LegendList` renders DOM elements and takes their props and styles.
const DomList = LegendList as unknown as ComponentType<Record<string, unknown>>

const fill = { flexGrow: 1, flexShrink: 1, minHeight: 0, minWidth: 0, overscrollBehavior: 'contain' }
// Leaves horizontal swipes to the app. The browser would use them for its Back gesture.
const upright = { ...fill, touchAction: 'pan-y pinch-zoom' }
const still = { ...fill, overflow: 'hidden' }

type Scroller = { getScrollableNode(): HTMLElement }

/**
 * While another screen covers the list, returns its last visible version. A covered list measures all its
 * rows as 0, so it would load every page and lose its scroll position.
 */
function useLastSeen(list: ReactElement, scrollView: RefObject<Scroller | null>) {
  const subscribe = useCallback(
    (changed: () => void) => {
      const observer = new ResizeObserver(changed)
      if (scrollView.current) observer.observe(scrollView.current.getScrollableNode())
      return () => observer.disconnect()
    },
    [scrollView],
  )
  // Memoised: React calls a changed snapshot function again after each commit, which forces a layout of the
  // page.
  const isUnseen = useCallback(
    () => scrollView.current?.getScrollableNode().getClientRects().length === 0,
    [scrollView],
  )
  const isCovered = useSyncExternalStore(subscribe, isUnseen)
  const lastSeen = useRef(list)
  if (!isCovered) lastSeen.current = list
  return lastSeen.current
}

export const BrowserList: VirtualList = ({
  style,
  contentContainerStyle,
  testID,
  onRefresh,
  refreshing = false,
  scrollEnabled = true,
  ...rest
}) => {
  const scrollView = useRef<Scroller>(null)
  const list = useLastSeen(
    <DomList
      {...domProps(rest)}
      refScrollView={scrollView}
      data-testid={testID}
      style={!scrollEnabled ? still : rest.horizontal ? fill : upright}
      contentContainerStyle={domStyle(contentContainerStyle)}
    />,
    scrollView,
  )
  return (
    <View
      {...(rest.keyboardShouldPersistTaps && buttonsKeepFocus)}
      style={[rest.horizontal ? styles.row : styles.column, style]}
    >
      {list}
      {onRefresh && !rest.horizontal ? (
        <PullToRefresh scrollView={scrollView} isRefreshing={refreshing} onRefresh={onRefresh} />
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, flexShrink: 1, overflow: 'hidden' },
  // As high as its rows, instead of filling the remaining height.
  row: { flexShrink: 1, overflow: 'hidden' },
})
