import { useMemo } from 'react'
import { type TabRoute, TabViewWithoutScroll } from '@/design-system/layout/TabViewWithoutScroll'
import { translate } from '@/design-system/text/translate'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import type { EventContent } from '@/i18n/helpers/eventContent'
import type { TextKey } from '@/i18n/textKeys'
import { useLanguage } from '@/i18n/useLanguage'
import type { EventDetail } from '../../../model/EventDetail'
import { AttendeeInfo } from './AttendeeInfo'
import { DetailInfo } from './DetailInfo'
import { FileInfo } from './FileInfo'
import { LocationInfo } from './LocationInfo'

type Props = {
  event: EventDetail
  content: EventContent
  currentLang: AppLanguageCode
  defaultLang: AppLanguageCode
}

const TABS: { key: string; label: TextKey; isThere: (event: EventDetail) => boolean }[] = [
  { key: 'LOCATION', label: 'orvex.events.location', isThere: ({ locations }) => !!locations?.length },
  { key: 'DETAILS', label: 'orvex.events.subDetail', isThere: () => true },
  { key: 'ATTENDEES', label: 'orvex.events.attendees', isThere: () => true },
  { key: 'FILES', label: 'orvex.events.files', isThere: ({ hasAttachments }) => !!hasAttachments },
]

/** Tabs with the location, description, attendees and files of an event. */
export function SpecEventDetail({ event, content, currentLang, defaultLang }: Props) {
  const language = useLanguage()
  // biome-ignore lint/correctness/useExhaustiveDependencies: the labels follow the language
  const routes = useMemo(
    () =>
      TABS.filter(({ isThere }) => isThere(event)).map(({ key, label }) => ({
        key,
        label: translate(label),
      })),
    [event, language],
  )
  const renderScene = ({ key }: TabRoute) => {
    const { id, groupId, locationList, attendees, hosts } = event
    if (key === 'LOCATION') {
      return (
        <LocationInfo
          eventId={id}
          locations={locationList}
          currentLang={currentLang}
          defaultLang={defaultLang}
        />
      )
    }
    if (key === 'DETAILS') return <DetailInfo detailData={content.bodyPreview ?? ''} />
    if (key === 'ATTENDEES') return <AttendeeInfo attendees={attendees} hosts={hosts} />
    return <FileInfo eventId={id} groupId={groupId} currentLang={currentLang} />
  }
  return <TabViewWithoutScroll routes={routes} renderScene={renderScene} />
}
