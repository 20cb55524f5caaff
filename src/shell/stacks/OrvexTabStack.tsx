import type { ComponentProps } from 'react'
import { TopTabs } from './TopTabs'

const pages: ComponentProps<typeof TopTabs>['pages'] = [
  ['feedScreen', 'orvex.tabs.myDay'],
  ['groupScreen', 'orvex.tabs.groups'],
  ['personalEventScreen', 'orvex.tabs.events'],
]

export default function OrvexTabStack() {
  return <TopTabs pages={pages} lazy={false} />
}
