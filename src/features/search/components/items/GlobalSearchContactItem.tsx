import { memo } from 'react'
import { UserContactCard } from '@/features/contacts-support/components'
import type { AppLanguageCode } from '@/foundation/constants/AppConstants'
import { push } from '@/foundation/navigation/navigationService'
import { useLanguage } from '@/i18n/useLanguage'
import type { ServiceHit } from '../../model/hits'
import { useSearchVisit } from '../../model/SearchVisit'
import { avatarSizeOf, itemStyles } from './itemStyles'

type Props = { data: ServiceHit; hasResultSearch?: boolean }

/** A found support service. */
export const GlobalSearchContactItem = memo(function GlobalSearchContactItem({
  data,
  hasResultSearch = false,
}: Props) {
  const visit = useSearchVisit()
  const language = useLanguage()
  const { contactId, avatar, multilangContent } = data
  const content = multilangContent?.[language as AppLanguageCode]
  return (
    <UserContactCard
      title={content?.displayName ?? ''}
      subDesc={hasResultSearch ? content?.description : 'contacts.supportServices'}
      avatar={avatar}
      avatarSize={avatarSizeOf(hasResultSearch)}
      containerStyle={itemStyles.space}
      onSelect={() => {
        visit.saveSuggestion('contacts', contactId, data)
        push('supportContactDetail', { contactId })
      }}
    />
  )
})
