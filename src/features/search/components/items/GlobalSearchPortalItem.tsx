import { observer } from 'mobx-react-lite'
import { openLink } from '@/foundation/navigation/openLink'
import type { PortalHit } from '../../model/hits'
import { type SearchScreenType, useSearchVisit } from '../../model/SearchVisit'
import { itemStyles } from './itemStyles'
import { ResultSearch, SuggestionSearch } from './portalRows'

type Props = { data: PortalHit; screenType?: SearchScreenType }

/** A form of the request portal. */
export const GlobalSearchPortalItem = observer(function GlobalSearchPortalItem({ data, screenType }: Props) {
  const visit = useSearchVisit()
  const open = () => {
    visit.saveSuggestion('request_portal', data.requestPortalId, data)
    if (data.link) openLink(data.link)
  }
  return screenType === 'search' ? (
    <ResultSearch
      data={data}
      isSearchAll={visit.keySearchType === 'all'}
      style={itemStyles.space}
      onPress={open}
    />
  ) : (
    <SuggestionSearch data={data} style={itemStyles.space} onPress={open} />
  )
})
