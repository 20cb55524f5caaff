import { useState } from 'react'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { AppTab } from '@/design-system/layout/AppTab'
import { translate } from '@/design-system/text/translate'
import { FamilyHeader } from './FamilyHeader'
import { FamilySke } from './FamilySke'
import { RecordList } from './RecordList'
import { renderSection, sectionSkeletons } from './sections'
import { useHrRecord } from './useHrRecord'

const skeleton = sectionSkeletons(4)

const scenes = {
  'my-info': (
    <RecordList
      select={(store) => store.myInfoTemplate}
      renderItem={renderSection}
      separatorSize="small"
      skeleton={skeleton}
    />
  ),
  emerg: (
    <RecordList
      select={(store) => store.emergentContactTemplate}
      renderItem={renderSection}
      separatorSize="small"
      skeleton={skeleton}
    />
  ),
  family: (
    <RecordList
      select={(store) => store.familyInfoTemplate}
      renderItem={renderSection}
      separatorSize="small"
      ListHeaderComponent={FamilyHeader}
      skeleton={<FamilySke />}
    />
  ),
}

type Tab = { key: keyof typeof scenes; tabBarLabel: string }

const createTabs = (): Tab[] => [
  { key: 'my-info', tabBarLabel: translate('profile.myInfo') },
  { key: 'emerg', tabBarLabel: translate('profile.emergContact') },
  { key: 'family', tabBarLabel: translate('profile.family') },
]

const renderScene = ({ route }: { route: Tab }) => scenes[route.key]

/** What the HR system knows of the person, their family and whom to call in an emergency. */
export function HrProfileScreen() {
  const [tabs] = useState(createTabs)
  useHrRecord()
  return (
    <ScreenRootView transparentBackground>
      <AppTab routes={tabs} renderScene={renderScene} />
    </ScreenRootView>
  )
}
