import { Skeleton } from '@/design-system/feedback/Skeleton'
import type { AccountEntry } from '../../model/hrSections'
import { BenefitItem } from './BenefitItem'
import { HrTabs, type Tab } from './HrTabs'
import { RecordList } from './RecordList'
import { renderSection, sectionSkeletons } from './sections'

const renderAccount = ({ item }: { item: AccountEntry }) => <BenefitItem {...item} />

const tabs: Tab[] = [
  {
    key: 'account',
    txLabel: 'profile.account',
    scene: (
      <RecordList
        select={(store) => store.accountSectionTemplate}
        renderItem={renderAccount}
        separatorSize="small"
        skeleton={<Skeleton.List amount={5} separatorSize="normal" template={<Skeleton.Benefit />} />}
      />
    ),
  },
  {
    key: 'tax',
    txLabel: 'profile.tax',
    scene: (
      <RecordList
        select={(store) => store.taxSectionTemplate}
        renderItem={renderSection}
        separatorSize="normal"
        skeleton={sectionSkeletons(4)}
      />
    ),
  },
  {
    key: 'social-insurance',
    txLabel: 'profile.socialInsurance',
    scene: (
      <RecordList
        select={(store) => store.insuranceSectionTemplate}
        renderItem={renderSection}
        separatorSize="normal"
      />
    ),
  },
]

/** The accounts that the company pays into, and the user's tax and insurance numbers. */
export const PayrollScreen = () => <HrTabs module="payroll" tabs={tabs} />
