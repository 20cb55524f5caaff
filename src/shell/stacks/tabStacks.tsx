import type { ScreenOptions } from '@/design-system/headers/screenOptions'
import type { GlobalSearchKey } from '@/foundation/constants/AppConstants'
import { getActiveRouteName, getRootState, navigate } from '@/foundation/navigation/navigationService'
import type { TextKey } from '@/i18n/textKeys'
import { type StackTable, TabStack } from './TabStack'

// Case matters: "groups" are the groups themselves, "GROUPS" the posts in them.
const searchTypes: Record<string, GlobalSearchKey | undefined> = {
  groupScreen: 'groups',
  personalEventScreen: 'event',
  myTask: 'myTask',
  myRequest: 'myForm',
  colleague: 'HR',
  department: 'department',
}

/** Opens the search of what the focused top tab shows. */
const searchOr = (otherwise: GlobalSearchKey) => () => {
  const page = getActiveRouteName(getRootState()) ?? ''
  navigate('globalSearch', { type: searchTypes[page] ?? otherwise })
}

const first = (txTitle: TextKey, options?: ScreenOptions): ScreenOptions => ({
  txTitle,
  headerTitleAlign: 'left',
  ...options,
})

const home: StackTable = {
  homeMainScreen: { headerShown: true, showLogo: true, hideTitle: true, showAvatar: true },
}
const orvex: StackTable = { orvexTabBar: first('orvex.moduleName', { onSearchIcon: searchOr('GROUPS') }) }
const work: StackTable = {
  workTabBar: first('work.moduleName', { onSearchIcon: searchOr('request_portal') }),
}
const wiki: StackTable = {
  wikiHome: first('wiki.moduleName', { onSearchIcon: searchOr('WIKI') }),
  categoryDetail: { hasBorderBottom: true, hideNotifyIcon: true, onSearchIcon: searchOr('WIKI') },
}
const supportCenter: StackTable = {
  SupportCenterTopTab: first('supportCenter.moduleName', { hideSearchIcon: true }),
}
const supportContact: StackTable = {
  contactTabbar: first('contacts.moduleName', { onSearchIcon: searchOr('contacts') }),
}
const workingTools: StackTable = { myAsset: first('workingTool.moduleName', { hideSearchIcon: true }) }
const expense: StackTable = { expenseHome: first('expense.moduleName', { hideSearchIcon: true }) }

export const HomeStack = () => <TabStack table={home} />
export const OrvexStack = () => <TabStack table={orvex} />
export const WorkStack = () => <TabStack table={work} />
export const WikiStack = () => <TabStack table={wiki} />
export const SupportCenterStack = () => <TabStack table={supportCenter} />
export const SupportContactStack = () => <TabStack table={supportContact} />
export const WorkingToolStack = () => <TabStack table={workingTools} />
export const ExpenseStack = () => <TabStack table={expense} />
