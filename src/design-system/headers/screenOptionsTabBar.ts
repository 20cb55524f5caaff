import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs'
import { translate } from '@/design-system/text/translate'
import { getThemeValues } from '@/design-system/theme/styles'
import { Colors, FontFamily, FontSize } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'

type TabOptions = MaterialTopTabNavigationOptions & { txTabBarLabel?: TextKey }

/** Options of top tabs, in the theme's current colours. */
export function screenOptionsTabBar({
  txTabBarLabel,
  ...options
}: TabOptions = {}): MaterialTopTabNavigationOptions {
  const { primary } = getThemeValues()
  return {
    ...options,
    tabBarLabel: txTabBarLabel ? translate(txTabBarLabel) : options.tabBarLabel,
    tabBarActiveTintColor: primary,
    tabBarInactiveTintColor: Colors.grey_12,
    tabBarIndicatorStyle: { backgroundColor: primary },
    tabBarLabelStyle: {
      fontFamily: FontFamily.semiBold,
      fontSize: FontSize.MS,
      margin: 0,
      textTransform: 'none',
    },
    tabBarPressColor: 'transparent',
    tabBarStyle: { maxWidth: 'auto' },
  }
}
