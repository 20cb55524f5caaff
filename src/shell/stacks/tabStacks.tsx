import { TabStack } from './TabStack'

export const HomeStack = () => <TabStack tab="home" />
export const OrvexStack = () => <TabStack tab="orvex" />
export const WorkStack = () => <TabStack tab="work" />
export const WikiStack = () => <TabStack tab="document" />
export const SupportCenterStack = () => <TabStack tab="supportCenter" />
export const SupportContactStack = () => <TabStack tab="supportContact" />
export const WorkingToolStack = () => <TabStack tab="workingTools" />
export const ExpenseStack = () => <TabStack tab="expense" />
