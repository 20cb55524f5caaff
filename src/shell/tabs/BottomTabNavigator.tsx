import { type BottomTabBarProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { observer } from 'mobx-react-lite'
import { startTransition, useEffect, useState } from 'react'
import { runAfterInteractions } from '@/platform/interactions'
import { BottomTabBar } from './BottomTabBar'
import { TAB_STACK_MAP } from './TAB_STACK_MAP'
import type { TabBarItem } from './tabBarConfig'
import { useDynamicTabBarConfig } from './useDynamicTabBarConfig'

const Tab = createBottomTabNavigator<Record<string, any>>()

const tabBar = ({ state, navigation }: BottomTabBarProps) => (
  <BottomTabBar state={state} navigation={navigation} />
)

const screenOf = ({ route }: TabBarItem) => (
  <Tab.Screen key={route} name={route} component={TAB_STACK_MAP[route]} />
)

/** The bottom tabs, as defined by the company's menu. */
export const BottomTabNavigator = observer(function BottomTabNavigator() {
  const { MAIN_TAB_BAR, MORE_TAB_BAR } = useDynamicTabBarConfig()

  // All tabs are mounted at the start, but the visible one first.
  const [isFirstShown, setIsFirstShown] = useState(false)
  useEffect(() => {
    // As a transition, the tabs render in pieces, so that the first taps are handled in between.
    const mountOthers = () => startTransition(() => setIsFirstShown(true))
    return runAfterInteractions(mountOthers).cancel
  }, [])

  return (
    <Tab.Navigator
      backBehavior="history"
      tabBar={tabBar}
      screenOptions={{ headerShown: false, lazy: !isFirstShown }}
    >
      {/* One list, so that a tab keeps its state when the menu moves it to or from the More sheet. */}
      {[...MAIN_TAB_BAR, ...MORE_TAB_BAR].map(screenOf)}
    </Tab.Navigator>
  )
})
