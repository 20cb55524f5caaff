import { type RouteProp, useRoute } from '@react-navigation/native'
import { useMemo } from 'react'
import { AppTab } from '@/design-system/layout/AppTab'
import { translate } from '@/design-system/text/translate'
import { Colors } from '@/design-system/theme/tokens'
import { contactLookups, type SupportService } from '@/features/contacts-support'
import { SupportServiceOverview, serviceDescription } from '@/features/contacts-support/components'
import { UserOverview } from '@/features/profiles/components'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import type { RouteParams } from '@/foundation/navigation/routeParams'
import type { SearchSource } from '@/foundation/query/useTextSearch'
import { i18n } from '@/i18n/i18n'
import { useLanguage } from '@/i18n/useLanguage'
import type { FeedPerson, FeedSupportContact } from '../../model/FeedItem'
import { groupReaders } from '../../queries/peopleSources'
import { ContactSearch } from '../components/ContactSearch'
import { useGiveBack } from '../model/useGiveBack'

type Choose = (contact: FeedSupportContact) => void

/** The texts of the selected contact are stored only in the current language. */
const inThisLanguage = (content: { name?: string; description?: string }) =>
  ({ [i18n.language]: content }) as FeedSupportContact['multiLanguageData']

const fromPerson = (person: FeedPerson): FeedSupportContact => ({
  supportContactId: person.userId,
  title: person.title ?? '',
  type: 'user',
  domain: person.domain,
  department: person.department ?? '',
  ...(person.avatar && { avatar: person.avatar }),
  multiLanguageData: inThisLanguage({ name: person.displayName }),
})

function fromService({ contactId, avatar, multilangContent }: SupportService): FeedSupportContact {
  const language = i18n.language as AppLanguageCode
  return {
    supportContactId: contactId,
    title: '',
    type: 'service',
    domain: '',
    department: '',
    avatar: avatar ?? undefined,
    multiLanguageData: inThisLanguage({
      name: multilangContent[language]?.displayName,
      description: serviceDescription(multilangContent, language),
    }),
  }
}

type ListProps = { label: string; onChoose: Choose }

function ColleagueList({ label, groupId, onChoose }: ListProps & { groupId: string }) {
  const source = useMemo(() => groupReaders(groupId), [groupId])
  return (
    <ContactSearch<FeedPerson>
      label={label}
      source={source}
      keyOf={({ userId }) => userId}
      renderItem={({ item }) => (
        <UserOverview profile={item} onPress={(person) => onChoose(fromPerson(person))} />
      )}
    />
  )
}

const supportServices: SearchSource<SupportService> = {
  queryKey: (text) => ['Contact', 'servicesFound', text],
  find: contactLookups.searchContactService,
}

const ServiceList = ({ label, onChoose }: ListProps) => (
  <ContactSearch<SupportService>
    label={label}
    source={supportServices}
    keyOf={({ contactId }) => contactId}
    renderItem={({ item }) => (
      <SupportServiceOverview
        id={item.contactId}
        cover={item.avatar}
        content={item.multilangContent}
        onPress={() => onChoose(fromService(item))}
      />
    )}
  />
)

/** Lets the author choose the colleague or support service that readers of the post can contact. */
export default function SelectContact() {
  useLanguage()
  const { params } = useRoute<RouteProp<Pick<RouteParams, 'selectContact'>, 'selectContact'>>()
  const choose = useGiveBack('selectSupportContact')
  const routes = [
    { key: 'user', tabBarLabel: translate('orvex.selectContactScreen.colleagues') },
    { key: 'service', tabBarLabel: translate('orvex.selectContactScreen.service') },
  ]
  return (
    <AppTab
      routes={routes}
      swipeEnabled={false}
      labelColor={Colors.black_01}
      renderScene={({ route: { key, tabBarLabel } }) =>
        key === 'user' ? (
          <ColleagueList label={tabBarLabel} groupId={params?.selectedGroupId ?? ''} onChoose={choose} />
        ) : (
          <ServiceList label={tabBarLabel} onChoose={choose} />
        )
      }
    />
  )
}
