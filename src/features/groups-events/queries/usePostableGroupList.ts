import { useQuery } from '@tanstack/react-query'
import { askGroups } from '../services/askGroups'
import { groupQueryKeys } from './groupQueryKeys'

/** The groups in which the user may post, by section. */
export const usePostableGroupList = () =>
  useQuery({
    queryKey: groupQueryKeys.postableGroups.queryKey,
    queryFn: askGroups.getPostableGroupList,
    refetchOnMount: 'always',
    retry: false,
  })
