import { useState } from 'react'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { Skeleton } from '@/design-system/feedback/Skeleton'
import { allIcons } from '@/design-system/icons/drawing/allIcons'
import { AppTab } from '@/design-system/layout/AppTab'
import { translate } from '@/design-system/text/translate'
import type { AccountEntry } from '../../model/hrSections'
import { BenefitItem } from './BenefitItem'
import { RecordList } from './RecordList'
import { renderSection, sectionSkeletons } from './sections'
import { useHrRecord } from './useHrRecord'

const renderAccount = ({ item: { icon, ...account } }: { item: AccountEntry }) => (
  <BenefitItem {...account} Icon={icon && allIcons[icon]} />
)

const scenes = {
  account: (
    <RecordList
      select={(store) => store.accountSectionTemplate}
      renderItem={renderAccount}
      separatorSize="small"
      skeleton={<Skeleton.List amount={5} separatorSize="normal" template={<Skeleton.Benefit />} />}
    />
  ),
  tax: (
    <RecordList
      select={(store) => store.taxSectionTemplate}
      renderItem={renderSection}
      separatorSize="normal"
      skeleton={sectionSkeletons(4)}
    />
  ),
  'social-insurance': (
    <RecordList
      select={(store) => store.insuranceSectionTemplate}
      renderItem={renderSection}
      separatorSize="normal"
    />
  ),
}

type Tab = { key: keyof typeof scenes; tabBarLabel: string }

const createTabs = (): Tab[] => [
  { key: 'account', tabBarLabel: translate('profile.account') },
  { key: 'tax', tabBarLabel: translate('profile.tax') },
  { key: 'social-insurance', tabBarLabel: translate('profile.socialInsurance') },
]

const renderScene = ({ route }: { route: Tab }) => scenes[route.key]

/** Where the company pays to, and the numbers for tax and insurance. */
export function PayrollScreen() {
  const [tabs] = useState(createTabs)
  useHrRecord()
  return (
    <ScreenRootView transparentBackground>
      <AppTab routes={tabs} renderScene={renderScene} />
    </ScreenRootView>
  )
}
