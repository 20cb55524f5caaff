import { getSnapshot } from 'mobx-state-tree'
import { useStores } from '@/foundation/state/useStores'
import { createTabBarConfig, type MenuItem } from './tabBarConfig'

const noItems: readonly MenuItem[] = []

let derived = { menuItems: noItems, config: createTabBarConfig(noItems) }

/**
 * Call this only in observers. The navigator, the bar and the More sheet share one cached result per menu.
 */
export function useDynamicTabBarConfig() {
  const { menu } = useStores().configStore
  const menuItems: readonly MenuItem[] = menu ? getSnapshot(menu.menuItems) : noItems
  if (derived.menuItems !== menuItems) derived = { menuItems, config: createTabBarConfig(menuItems) }
  return derived.config
}
