import { createStackNavigator } from '@react-navigation/stack'
import { type ScreenOptions, screenOptions } from '@/design-system/headers/screenOptions'
import type { RouteName } from '@/foundation/navigation/routeParams'
import { LazyScreen } from '@/shell/navigation/LazyScreen'

const Stack = createStackNavigator<Record<string, any>>()

export type StackTable = Partial<Record<RouteName, ScreenOptions>>

/** The stack that fills a bottom tab; its first screen is the tab's home page. */
export const TabStack = ({ table }: { table: StackTable }) => (
  <Stack.Navigator>
    {Object.entries(table).map(([name, options]) => (
      <Stack.Screen key={name} name={name} component={LazyScreen} options={screenOptions(options)} />
    ))}
  </Stack.Navigator>
)
