import type { ComponentProps } from 'react'
import { TopTabs } from './TopTabs'

const pages: ComponentProps<typeof TopTabs>['pages'] = [
  ['support', 'supportCenter.tabBar.createRequest'],
  ['requests', 'supportCenter.tabBar.myRequest'],
]

export default function SupportCenterTab() {
  return <TopTabs pages={pages} lazy />
}
