import { memo } from 'react'
import { Touchable } from '@/design-system/buttons/Touchable'
import { PersonLine } from '@/design-system/layout/PersonLine'
import type { UserOverviewRecord } from '@/features/profiles'
import type { ProjectRole } from '@/foundation/constants/AppConstants'
import { RoleChip } from '../../components/RoleChip'

type Props = {
  domain: string
  role: ProjectRole
  person?: UserOverviewRecord
  canChange: boolean
  onPress: (domain: string) => void
}

/**
 * Takes single fields instead of the member record: each response creates new records for all members, which
 * would re-render every row.
 */
export const MemberRow = memo(function MemberRow({ domain, role, person, canChange, onPress }: Props) {
  const { displayName, avatar, title, department } = person ?? {}
  return (
    <Touchable testID="project-member" disabled={!canChange} onPress={() => onPress(domain)}>
      <PersonLine
        name={displayName || domain}
        avatar={avatar as string | undefined}
        title={title as string | undefined}
        department={department as string | undefined}
      >
        <RoleChip role={role} canChange={canChange} />
      </PersonLine>
    </Touchable>
  )
})
