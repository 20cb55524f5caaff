import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { SectionWithSeeAll } from '@/design-system/layout/SectionWithSeeAll'
import { Spacing } from '@/design-system/theme/tokens'
import { UserOverview } from '@/features/profiles/components'
import { navigate } from '@/foundation/navigation/navigationService'
import type { TextKey } from '@/i18n/textKeys'
import type { SupportPerson } from '../../model/SupportService'

type ServiceRepresentativeProps = { title: TextKey; data?: SupportPerson[] }

/** The managers or the members of a service. */
export const ServiceRepresentative = memo(function ServiceRepresentative({
  title,
  data,
}: ServiceRepresentativeProps) {
  if (!data?.length) return null
  return (
    <SectionWithSeeAll title={title} showSeeAllButton={false} style={sectionStyle}>
      {data.map((person, index) => (
        <UserOverview
          key={person.domain}
          profile={person}
          hasBorderBottom={index < data.length - 1}
          onPress={({ domain }) => navigate('userDetail', { domain })}
        />
      ))}
    </SectionWithSeeAll>
  )
}, isEqual)

const sectionStyle = { paddingHorizontal: Spacing.L, paddingBottom: Spacing.XXS }
