import type { ComponentProps } from 'react'
import { TopTabs } from './TopTabs'

const pages: ComponentProps<typeof TopTabs>['pages'] = [
  ['requestPortal', 'globalSearch.requestPortal'],
  ['myTask', 'work.myTasks'],
  ['myRequest', 'work.myForms'],
]

export default function WorkTabBar() {
  return <TopTabs pages={pages} lazy />
}
