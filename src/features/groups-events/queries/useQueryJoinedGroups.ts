import { useQuery } from '@tanstack/react-query'
import type { GroupSection } from '../model/GroupRecord'
import { askGroups } from '../services/askGroups'
import { groupQueryKeys } from './groupQueryKeys'

const NOTHING: GroupSection[] = []

/** The groups the user belongs to, in three sections. */
export function useQueryJoinedGroups() {
  const query = useQuery({
    queryKey: groupQueryKeys.joinedGroups.queryKey,
    queryFn: askGroups.getJoinedGroups,
    retry: false,
  })
  return { ...query, data: query.data ?? NOTHING }
}
