import { type ReactNode, useRef, useState } from 'react'
import { type LayoutRectangle, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { ResizingView } from './ResizingView'
import { TabBar } from './TabBar'
import { TabView } from './TabView'

export type TabRoute = { key: string; label: string }

export type TabViewWithoutScrollProps<Route extends TabRoute> = {
  routes: Route[]
  renderScene: (route: Route) => ReactNode
  customLabel?: (route: Route) => string | null | undefined
  initIndex?: number
  /** Selected tab, for a parent that controls the selection together with `onTabChange`. */
  indexTab?: number
  onTabChange?: (index: number) => void
  bounces?: boolean
  tabBarStyle?: StyleProp<ViewStyle>
  tabViewStyle?: StyleProp<ViewStyle>
}

/**
 * Tabs inside a page that scrolls as a whole. Only the selected scene takes space; visited scenes stay
 * mounted.
 */
export function TabViewWithoutScroll<Route extends TabRoute>(props: TabViewWithoutScrollProps<Route>) {
  const { routes, renderScene, customLabel, initIndex = 0, indexTab, onTabChange } = props
  // A key instead of an index, so that the selected tab stays selected when tabs before it are added or
  // removed. If the selected tab is removed, the first tab is shown.
  const [selectedKey, setSelectedKey] = useState(routes[initIndex]?.key)
  const index = Math.max(
    0,
    routes.findIndex(({ key }) => key === selectedKey),
  )
  const [visited, setVisited] = useState(() => new Set([selectedKey]))
  const [followed, setFollowed] = useState<number>()
  const strip = useRef<ScrollView>(null)
  const stripWidth = useRef(0)
  const places = useRef(new Map<string, LayoutRectangle>())

  const select = (next: number) => {
    const key = routes[next]?.key
    setSelectedKey(key)
    setVisited((keys) => new Set(keys).add(key))
  }

  if (indexTab !== followed) {
    setFollowed(indexTab)
    if (indexTab != null && indexTab !== index) select(indexTab)
  }

  const press = (next: number) => {
    if (next === index) return
    if (onTabChange && indexTab != null) onTabChange(next)
    else select(next)
    const place = places.current.get(routes[next].key)
    if (place) {
      strip.current?.scrollTo({
        x: Math.max(0, place.x + (place.width - stripWidth.current) / 2),
        animated: true,
      })
    }
  }

  return (
    <ResizingView shown={index}>
      <ScrollView
        ref={strip}
        horizontal
        bounces={props.bounces}
        showsHorizontalScrollIndicator={false}
        accessibilityRole="tablist"
        style={styles.strip}
        contentContainerStyle={styles.stripContent}
        onLayout={({ nativeEvent }) => {
          stripWidth.current = nativeEvent.layout.width
        }}
      >
        {routes.map((route, position) => (
          <TabBar
            key={route.key}
            label={customLabel?.(route) || route.label}
            isSelected={position === index}
            onPressTab={() => press(position)}
            tabBarStyle={props.tabBarStyle}
            onLayout={({ nativeEvent }) => places.current.set(route.key, nativeEvent.layout)}
          />
        ))}
      </ScrollView>
      <View style={[styles.scenes, props.tabViewStyle]}>
        {routes.map((route, position) => {
          const seen = position === index || visited.has(route.key)
          return (
            <TabView key={route.key} isSelected={position === index} sceneVisited={seen}>
              {seen ? renderScene(route) : null}
            </TabView>
          )
        })}
      </View>
    </ResizingView>
  )
}

const styles = StyleSheet.create({
  // `flexShrink`: a taller scene must not squeeze the strip while the height is animated.
  strip: { flexGrow: 0, flexShrink: 0, backgroundColor: Colors.white_01, zIndex: 1 },
  stripContent: { minWidth: '100%' },
  // A hidden scene that is taller than the shown one must not lengthen the page.
  scenes: { overflow: 'hidden' },
})
