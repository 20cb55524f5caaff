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
  /** Selected tab, for a parent that controls the selection together with `onChangeTab`. */
  index?: number
  onChangeTab?: (index: number) => void
  /** Makes each tab as wide as its label. By default all tabs have the same width. */
  wrapTabs?: boolean
  /** Width of each tab. By default up to three tabs share the screen's width. */
  tabWidth?: number
  /** Depth of the bar's shadow on Android. */
  elevation?: number
  /** Colour of the labels of unselected tabs. */
  labelColor?: string
  testID?: string
}

const TAB = { paddingHorizontal: Spacing.XXS }
const UNKNOWN = { width: 0, height: 0 }
const AS_WIDE_AS_LABEL = { width: 'auto', paddingHorizontal: Spacing.L } as const

/** Full-screen tabs that can be swiped. A scene is mounted when first shown, unless `lazy` is false. */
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
  // The tab bar renders each label twice for a cross-fade, but a screen reader should read it only once.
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
        // The default mode also blurs an input on another screen that covers this one.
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
            // Makes the tab bar measure itself and then scroll to the initial tab. With a known width it
            // would not scroll.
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
