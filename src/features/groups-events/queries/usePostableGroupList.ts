import { useQuery } from '@tanstack/react-query'
import { unlessFailed } from '../services/failedAnswers'
import { GroupServices } from '../services/GroupServices'
import { groupQueryKeys } from './groupQueryKeys'

/** The groups the reader may post in, by section. */
export const usePostableGroupList = () =>
  useQuery({
    queryKey: groupQueryKeys.postableGroups.queryKey,
    queryFn: async () => unlessFailed(await GroupServices.getPostableGroupList()),
    refetchOnMount: 'always',
    retry: false,
  })
