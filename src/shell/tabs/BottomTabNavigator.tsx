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

/** The tabs that the company's menu asks for. */
export const BottomTabNavigator = observer(function BottomTabNavigator() {
  const { MAIN_TAB_BAR, MORE_TAB_BAR } = useDynamicTabBarConfig()

  // Every tab is mounted from the start, the one on screen a moment before the others.
  const [isFirstShown, setIsFirstShown] = useState(false)
  useEffect(() => {
    // In pieces between which the first taps are answered.
    const mountOthers = () => startTransition(() => setIsFirstShown(true))
    return runAfterInteractions(mountOthers).cancel
  }, [])

  return (
    <Tab.Navigator
      backBehavior="history"
      tabBar={tabBar}
      screenOptions={{ headerShown: false, lazy: !isFirstShown, freezeOnBlur: false }}
    >
      {/* One list: a tab that the menu moves between the bar and the More sheet keeps what is open in it. */}
      {[...MAIN_TAB_BAR, ...MORE_TAB_BAR].map(screenOf)}
    </Tab.Navigator>
  )
})
