import type { ComponentType } from 'react'
import * as stacks from '@/shell/stacks/tabStacks'
import type { TabRouteName } from './tabBarConfig'

export const TAB_STACK_MAP: Record<TabRouteName, ComponentType> = {
  home: stacks.HomeStack,
  orvex: stacks.OrvexStack,
  work: stacks.WorkStack,
  document: stacks.WikiStack,
  supportContact: stacks.SupportContactStack,
  supportCenter: stacks.SupportCenterStack,
  workingTools: stacks.WorkingToolStack,
  expense: stacks.ExpenseStack,
}
