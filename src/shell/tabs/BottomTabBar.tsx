import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { observer } from 'mobx-react-lite'
import { useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { MoreIcon } from '@/design-system/icons/MoreIcon'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { ABOVE, BarShape } from './BarShape'
import { CentreButton } from './CentreButton'
import { TabItem } from './TabItem'
import type { TabBarItem } from './tabBarConfig'
import { useDynamicTabBarConfig } from './useDynamicTabBarConfig'
import { useMoreSheet } from './useMoreSheet'

const ROW = 60

/** Reports height 0, because overlays may cover the bar. */
const publishHeight = () => MyEventEmitter.emit('bottomNavHeightChange', { height: 0 })

/** The app's bottom bar: up to three tabs, the assistant in the middle, and More for all other tabs. */
export const BottomTabBar = observer(function BottomTabBar({
  state,
  navigation,
}: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  const { LEFT_TAB_BAR, RIGHT_TAB_BAR, MORE_TAB_BAR, agentsItem } = useDynamicTabBarConfig()
  const more = useMoreSheet(navigation)
  const { width } = useWindowDimensions()
  const { bottom } = useSafeAreaInsets()

  const focused = state.routes[state.index]?.name
  const groupWidth = (width - 100) / 2

  const press = (route: string) => {
    const target = state.routes.find(({ name }) => name === route)?.key ?? route
    const { defaultPrevented } = navigation.emit({ type: 'tabPress', target, canPreventDefault: true })
    if (route !== focused && !defaultPrevented) navigation.navigate(route)
  }

  const itemsOf = (tabs: TabBarItem[], count: number) =>
    tabs.map(({ txLabel, ...tab }) => (
      <TabItem
        key={tab.route}
        {...tab}
        label={txLabel}
        active={tab.route === focused}
        width={groupWidth / count}
        onPress={() => press(tab.route)}
      />
    ))

  return (
    <View style={[styles.bar, { height: ROW + bottom }]} onLayout={publishHeight} testID="bottom-tab-bar">
      <View style={styles.shape}>
        <BarShape width={width} height={ROW + bottom + ABOVE} color={AppTheme.neutral_1} />
      </View>
      <View style={styles.row} role="tablist">
        <View style={[styles.group, { width: groupWidth }]}>
          {itemsOf(LEFT_TAB_BAR, LEFT_TAB_BAR.length)}
        </View>
        <View style={[styles.group, { width: groupWidth }]}>
          {itemsOf(RIGHT_TAB_BAR, RIGHT_TAB_BAR.length + 1)}
          <TabItem
            label="general.more"
            icon={MoreIcon}
            active={more.isOpen || MORE_TAB_BAR.some(({ route }) => route === focused)}
            width={groupWidth / (RIGHT_TAB_BAR.length + 1)}
            testID="more-tabbar"
            onPress={more.toggle}
          />
        </View>
      </View>
      <CentreButton agentsItem={agentsItem} onPress={() => navigation.navigate('aiChatbot')} />
    </View>
  )
})

const styles = StyleSheet.create({
  bar: { zIndex: 100, backgroundColor: AppTheme.neutral_1 },
  shape: { position: 'absolute', bottom: 0, left: 0, pointerEvents: 'none' },
  row: {
    height: ROW,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: Spacing.S,
  },
  group: { flexDirection: 'row' },
})
