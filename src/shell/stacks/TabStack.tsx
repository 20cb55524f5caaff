import { createStackNavigator } from '@react-navigation/stack'
import { LazyScreen } from '@/shell/navigation/LazyScreen'
import { optionsOf } from '@/shell/navigation/optionsOf'
import { routesOfTab } from '@/shell/navigation/routes'
import type { TabRouteName } from '@/shell/tabs/tabBarConfig'

const Stack = createStackNavigator<Record<string, any>>()

/** The stack navigator of a bottom tab. */
export const TabStack = ({ tab }: { tab: TabRouteName }) => (
  <Stack.Navigator>
    {Object.entries(routesOfTab(tab)).map(([name, route]) => (
      <Stack.Screen key={name} name={name} component={LazyScreen} options={optionsOf(route)} />
    ))}
  </Stack.Navigator>
)
