import { LegendList } from '@legendapp/list/react-native'
import { type ComponentType, useRef } from 'react'
import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { domProps, domStyle } from './domProps'
import { PullToRefresh } from './PullToRefresh'
import type { VirtualList } from './virtualListTypes'

// The browser form of the list draws plain page elements and takes what those take.
const DomList = LegendList as unknown as ComponentType<Record<string, unknown>>

const fill = { flexGrow: 1, flexShrink: 1, minHeight: 0, minWidth: 0, overscrollBehavior: 'contain' }
const still = { ...fill, overflow: 'hidden' }

export const BrowserList: VirtualList = ({
  style,
  contentContainerStyle,
  testID,
  onRefresh,
  refreshing = false,
  scrollEnabled = true,
  ...rest
}) => {
  const scrollView = useRef<{ getScrollableNode(): HTMLElement }>(null)
  return (
    <View style={[rest.horizontal ? styles.row : styles.column, style]}>
      <DomList
        {...domProps(rest)}
        refScrollView={scrollView}
        data-testid={testID}
        style={scrollEnabled ? fill : still}
        contentContainerStyle={domStyle(contentContainerStyle)}
      />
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
