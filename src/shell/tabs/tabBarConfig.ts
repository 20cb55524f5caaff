import { AtOrvexIcon } from '@/design-system/icons/AtOrvexIcon'
import { ContactNavIcon } from '@/design-system/icons/ContactNavIcon'
import { DocumentIcon } from '@/design-system/icons/DocumentIcon'
import type { IconComponent } from '@/design-system/icons/drawing/types'
import { EformIcon } from '@/design-system/icons/EformIcon'
import { ExpendNavIcon } from '@/design-system/icons/ExpendNavIcon'
import { HomeIcon } from '@/design-system/icons/HomeIcon'
import { WorkActiveIcon } from '@/design-system/icons/WorkActiveIcon'
import { WorkIcon } from '@/design-system/icons/WorkIcon'
import { WorkingTools } from '@/design-system/icons/WorkingTools'
import { TestIDs } from '@/foundation/constants/TestIDs'
import type { TextKey } from '@/i18n/textKeys'

type BuiltInItem = { txLabel: TextKey; icon: IconComponent; iconActive: IconComponent; testID: string }

const builtIn = (txLabel: TextKey, testID: string, icon: IconComponent, iconActive = icon): BuiltInItem => ({
  txLabel,
  icon,
  iconActive,
  testID,
})

const { tabbar } = TestIDs

/** All tabs, in the order that is used without a menu. */
export const DEFAULT_TAB_ITEMS = {
  home: builtIn('dashBoard.moduleName', tabbar.home, HomeIcon),
  document: builtIn('wiki.moduleName', tabbar.document, DocumentIcon),
  orvex: builtIn('orvex.moduleName', tabbar.social, AtOrvexIcon),
  work: builtIn('work.moduleName', tabbar.work, WorkIcon, WorkActiveIcon),
  supportCenter: builtIn('supportCenter.moduleName', tabbar.eform, EformIcon),
  supportContact: builtIn('contacts.moduleName', tabbar.contact, ContactNavIcon),
  workingTools: builtIn('workingTool.moduleName', tabbar.workingTools, WorkingTools),
  expense: builtIn('expense.moduleName', tabbar.expense, ExpendNavIcon),
}

export type TabRouteName = keyof typeof DEFAULT_TAB_ITEMS

const MENU_KEY_TO_TAB = new Map<string | null, TabRouteName>([
  ['home', 'home'],
  ['communication', 'orvex'],
  ['forms', 'work'],
  ['documents', 'document'],
  ['contacts', 'supportContact'],
  ['working_tools', 'workingTools'],
  ['expenses', 'expense'],
  ['support_center', 'supportCenter'],
])

/** An entry of the company's menu, as the back end sends it. */
export type MenuItem = {
  key: string | null
  nameDefault: string | null
  iconUrl: string | null
  translations: readonly { language: string | null; name: string | null }[]
}

export type TabBarItem = BuiltInItem & {
  route: TabRouteName
  nameDefault?: string
  iconUrl?: string
  translations?: { language: string; name: string }[]
}

const MAIN_TABS = 3

const itemOf = (route: TabRouteName, menuItem?: MenuItem): TabBarItem => ({
  ...DEFAULT_TAB_ITEMS[route],
  route,
  ...(menuItem && {
    nameDefault: menuItem.nameDefault ?? undefined,
    iconUrl: menuItem.iconUrl ?? undefined,
    translations: menuItem.translations.map(({ language, name }) => ({
      language: language ?? '',
      name: name ?? '',
    })),
  }),
})

function menuTabs(menuItems: readonly MenuItem[]) {
  const tabs = new Map<TabRouteName, TabBarItem>()
  for (const menuItem of menuItems) {
    const route = MENU_KEY_TO_TAB.get(menuItem.key)
    // Only the first entry of a tab counts, because a navigator accepts each route once.
    if (route && !tabs.has(route)) tabs.set(route, itemOf(route, menuItem))
  }
  return [...tabs.values()]
}

const builtInTabs = () => (Object.keys(DEFAULT_TAB_ITEMS) as TabRouteName[]).map((route) => itemOf(route))

/** What the tab bar and the More sheet show: the company's menu, or the built-in tabs without one. */
export function createTabBarConfig(menuItems: readonly MenuItem[]) {
  const fromMenu = menuTabs(menuItems)
  const tabs = fromMenu.length > 0 ? fromMenu : builtInTabs()
  const ordered = [
    ...tabs.filter(({ route }) => route === 'home'),
    ...tabs.filter(({ route }) => route !== 'home'),
  ]
  const MAIN_TAB_BAR = ordered.slice(0, MAIN_TABS)
  return {
    MAIN_TAB_BAR,
    LEFT_TAB_BAR: MAIN_TAB_BAR.slice(0, 2),
    RIGHT_TAB_BAR: MAIN_TAB_BAR.slice(2),
    MORE_TAB_BAR: ordered.slice(MAIN_TABS),
    /** The entry with the name of the centre button. It is not a tab. */
    agentsItem: menuItems.find(({ key }) => key === 'agents'),
  }
}
