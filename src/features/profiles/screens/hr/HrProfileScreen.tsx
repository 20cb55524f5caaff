import { FamilyHeader } from './FamilyHeader'
import { FamilySke } from './FamilySke'
import { HrTabs, type Tab } from './HrTabs'
import { RecordList } from './RecordList'
import { renderSection, sectionSkeletons } from './sections'

const sections = {
  renderItem: renderSection,
  separatorSize: 'small',
  skeleton: sectionSkeletons(4),
} as const

const tabs: Tab[] = [
  {
    key: 'my-info',
    txLabel: 'profile.myInfo',
    scene: <RecordList {...sections} select={(store) => store.myInfoTemplate} />,
  },
  {
    key: 'emerg',
    txLabel: 'profile.emergContact',
    scene: <RecordList {...sections} select={(store) => store.emergentContactTemplate} />,
  },
  {
    key: 'family',
    txLabel: 'profile.family',
    scene: (
      <RecordList
        {...sections}
        select={(store) => store.familyInfoTemplate}
        ListHeaderComponent={FamilyHeader}
        skeleton={<FamilySke />}
      />
    ),
  },
]

/** The user's personal details, emergency contacts and family from the HR system. */
export const HrProfileScreen = () => <HrTabs module="hr-profile" tabs={tabs} />
