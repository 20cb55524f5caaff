import { useMemo, useState } from 'react'
import { View } from 'react-native'
import { TabBar, TabView, type TabViewProps } from 'react-native-tab-view'
import { BaseText } from '@/design-system/text/BaseText'
import { GlobalStyle } from '@/design-system/theme/GlobalStyle'
import { useTheme } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { sidewaysFirst } from './sidewaysFirst'

export type AppTabRoute = { key: string; tabBarLabel: string }

export type AppTabProps<Route extends AppTabRoute> = Pick<
  TabViewProps<Route>,
  'renderScene' | 'lazy' | 'swipeEnabled' | 'animationEnabled'
> & {
  routes: Route[]
  initialIndex?: number
  /** The selected tab, where something else than the tabs themselves may change it; goes with `onChangeTab`. */
  index?: number
  onChangeTab?: (index: number) => void
  /** Tabs as wide as their labels, in place of all of one width. */
  wrapTabs?: boolean
  /** Of each tab, in place of an even share of the screen. */
  tabWidth?: number
  /** Depth of the bar's shadow on Android. */
  elevation?: number
  /** Of the labels that are not selected. */
  labelColor?: string
  testID?: string
}

const TAB = { paddingHorizontal: Spacing.XXS }
const UNKNOWN = { width: 0, height: 0 }
const AS_WIDE_AS_LABEL = { width: 'auto', paddingHorizontal: Spacing.L } as const

/** Full-screen tabs that can be swiped; a scene is built when it is first shown, unless `lazy` is false. */
export function AppTab<Route extends AppTabRoute>({
  routes,
  renderScene,
  initialIndex = 0,
  index: givenIndex,
  onChangeTab,
  wrapTabs = false,
  tabWidth = deviceWidth / Math.min(routes.length, 3),
  elevation = 0,
  labelColor = Colors.black_03,
  lazy = true,
  testID,
  ...behaviour
}: AppTabProps<Route>) {
  const { primary } = useTheme()
  const [ownIndex, setIndex] = useState(initialIndex)
  const index = givenIndex ?? ownIndex
  // Each label is drawn twice, one fading into the other; it should be read out once.
  const options = useMemo(
    () => Object.fromEntries(routes.map((route) => [route.key, { accessibilityLabel: route.tabBarLabel }])),
    [routes],
  )
  const change = (next: number) => {
    setIndex(next)
    onChangeTab?.(next)
  }
  return (
    <View testID={testID} style={GlobalStyle.flex} {...sidewaysFirst}>
      <TabView
        {...behaviour}
        // By itself it also takes the focus away from a screen that covers it.
        keyboardDismissMode="on-drag"
        lazy={lazy}
        navigationState={{ index, routes }}
        options={options}
        renderScene={renderScene}
        onIndexChange={change}
        initialLayout={{ width: deviceWidth }}
        commonOptions={{
          label: ({ route, focused }) => (
            <BaseText
              variant="subtitle2"
              fontStyle="medium"
              numberOfLines={1}
              textColor={focused ? primary : labelColor}
              style={wrapTabs ? undefined : { maxWidth: tabWidth - 2 * TAB.paddingHorizontal }}
            >
              {route.tabBarLabel}
            </BaseText>
          ),
        }}
        renderTabBar={(bar) => (
          <TabBar
            {...bar}
            // It scrolls to the chosen tab once it has measured itself, and not at all when it knows its width before.
            layout={UNKNOWN}
            scrollEnabled
            tabStyle={wrapTabs ? AS_WIDE_AS_LABEL : { ...TAB, width: tabWidth }}
            style={{ backgroundColor: Colors.white_01, elevation }}
            indicatorStyle={{ backgroundColor: primary }}
            pressColor="transparent"
            activeColor={primary}
            inactiveColor="black"
          />
        )}
      />
    </View>
  )
}
