import { memo } from 'react'
import { UserContactCard } from '@/features/contacts-support/components'
import { Symbols } from '@/foundation/constants/AppConstants'
import { push } from '@/foundation/navigation/navigationService'
import type { ColleagueHit } from '../../model/hits'
import { useSearchVisit } from '../../model/SearchVisit'
import { avatarSizeOf, itemStyles } from './itemStyles'

type Props = { data: ColleagueHit; hasResultSearch?: boolean }

/** A found person. In the results, but not in the suggestions, there is a call button. */
export const GlobalSearchColleagueItem = memo(function GlobalSearchColleagueItem({
  data,
  hasResultSearch = false,
}: Props) {
  const visit = useSearchVisit()
  const { title, department, domain = '' } = data
  const texts = hasResultSearch
    ? { desc: title, subDesc: department, phoneNumber: data.phone, showPhoneCall: true }
    : {
        desc: title && [title, department].filter(Boolean).join(` ${Symbols.bullet} `),
        subDesc: 'contacts.colleagues',
      }
  return (
    <UserContactCard
      {...texts}
      title={data.displayName || data.username || ''}
      avatar={data.avatar || data.coverPhoto}
      avatarSize={avatarSizeOf(hasResultSearch)}
      containerStyle={itemStyles.space}
      onSelect={() => {
        visit.saveSuggestion('HR', domain, data)
        push('userDetail', { domain })
      }}
    />
  )
})
