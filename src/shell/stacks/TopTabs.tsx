import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs'
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { screenOptionsTabBar } from '@/design-system/headers/screenOptionsTabBar'
import { sidewaysFirst } from '@/design-system/layout/sidewaysFirst'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { deviceWidth, TAB_INIT_LAYOUT } from '@/foundation/constants/AppConstants'
import type { RouteName } from '@/foundation/navigation/routeParams'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import { device } from '@/platform/device'
import { LazyScreen } from '@/shell/navigation/LazyScreen'

const Tab = createMaterialTopTabNavigator<Record<string, any>>()

type TopTabsProps = {
  /** Route name and label key of each page. */
  pages: [name: RouteName, txLabel: TextKey][]
  /** Mounts a page only when it is first shown. */
  lazy: boolean
  /** Shows long labels in full. The tab bar scrolls if they do not fit. */
  fitsLabels?: boolean
}

export function TopTabs({ pages, lazy, fitsLabels = false }: TopTabsProps) {
  // Re-render when the language or the theme changes, because the tab options contain labels and colors.
  useLanguage()
  useTheme()
  // If the tabs are open above other pages, Back closes them instead of returning to the first tab. In a
  // browser it always leaves them: returning would drop an entry of the history, that of the page before them.
  const isAbovePages = !useNavigation().getParent()
  return (
    <View style={styles.fill} collapsable={false} {...sidewaysFirst}>
      {/* The default keyboard mode would also blur a field of the screen that has just covered the tabs. */}
      <Tab.Navigator
        initialLayout={TAB_INIT_LAYOUT}
        keyboardDismissMode="on-drag"
        backBehavior={isAbovePages || device.os === 'web' ? 'none' : 'firstRoute'}
      >
        {pages.map(([name, txLabel]) => (
          <Tab.Screen
            key={name}
            name={name}
            component={LazyScreen}
            options={screenOptionsTabBar({
              txTabBarLabel: txLabel,
              lazy,
              animationEnabled: device.platform === 'ios',
              ...(fitsLabels && {
                tabBarScrollEnabled: true,
                tabBarItemStyle: {
                  width: 'auto',
                  minWidth: deviceWidth / pages.length,
                  paddingHorizontal: Spacing.XXS,
                },
              }),
            })}
          />
        ))}
      </Tab.Navigator>
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
