import type { ComponentProps } from 'react'
import { TopTabs } from './TopTabs'

const pages: ComponentProps<typeof TopTabs>['pages'] = [
  ['contacts', 'contacts.supportServices'],
  ['department', 'profile.department'],
  ['colleague', 'contacts.colleagues'],
]

export default function ContactTabBar() {
  return <TopTabs pages={pages} lazy fitsLabels />
}
