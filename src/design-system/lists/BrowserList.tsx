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

// The browser form of the list draws plain page elements and takes what those take.
const DomList = LegendList as unknown as ComponentType<Record<string, unknown>>

const fill = { flexGrow: 1, flexShrink: 1, minHeight: 0, minWidth: 0, overscrollBehavior: 'contain' }
// A finger that moves sideways belongs to the app: the browser would take it as its Back.
const upright = { ...fill, touchAction: 'pan-y pinch-zoom' }
const still = { ...fill, overflow: 'hidden' }

type Scroller = { getScrollableNode(): HTMLElement }

/**
 * A list on a covered screen stays as it was last seen. All its rows would measure 0 there: it would believe that its
 * end is in sight, ask for every page there is, and lose its place.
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
  // The same function each time: a new one is asked again after every change of the page, which lays it all out.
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
  // As high as its rows, in place of taking the height that is left.
  row: { flexShrink: 1, overflow: 'hidden' },
})
