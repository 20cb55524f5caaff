import { memo } from 'react'
import { images } from '@/design-system/assets/images'
import { translate } from '@/design-system/text/translate'
import { UserContactCard } from '@/features/contacts-support/components'
import { Symbols } from '@/foundation/constants/AppConstants'
import { openPortalPage } from '@/foundation/navigation/openLink'
import { useLanguage } from '@/i18n/useLanguage'
import type { DepartmentHit } from '../../model/hits'
import { useSearchVisit } from '../../model/SearchVisit'
import { avatarSizeOf, itemStyles } from './itemStyles'

type Props = { data: DepartmentHit; hasResultSearch?: boolean }

export const GlobalSearchDepartmentItem = memo(function GlobalSearchDepartmentItem({
  data,
  hasResultSearch = false,
}: Props) {
  const visit = useSearchVisit()
  useLanguage()
  const { departmentCode = '', buName, parentDepartmentName } = data
  const place = [translate('profile.department'), parentDepartmentName].filter(Boolean)
  return (
    <UserContactCard
      header={buName}
      headerVisible={hasResultSearch}
      title={data.displayName || data.username || ''}
      subDesc={hasResultSearch ? data.description || data.title : place.join(` ${Symbols.bullet} `)}
      defaultAvatar={images.avatarDepartmentDefault}
      avatarSize={avatarSizeOf(hasResultSearch)}
      containerStyle={itemStyles.space}
      onSelect={() => {
        visit.saveSuggestion('department', departmentCode, data)
        openPortalPage(`/support-contact/department?data=${encodeURIComponent(departmentCode)}`)
      }}
    />
  )
})
