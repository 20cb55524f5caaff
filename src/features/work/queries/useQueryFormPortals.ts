import { useQuery } from '@tanstack/react-query'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { WorkServices } from '../services/WorkServices'

/** The catalogue of request forms, whole or of one category; -1 stands for all. */
export const useQueryFormPortals = ({ categoryId }: { categoryId: number }) =>
  useQuery({
    queryKey: workQueryKeys.formPortal(categoryId).queryKey,
    queryFn: async () => {
      const portal = await WorkServices.getRequestPortalList({ categoryID: categoryId })
      if (!portal) throw new Error("Can't fetch useFormPortals")
      return { portalList: portal.data, filter: portal.filter }
    },
    refetchOnMount: 'always',
  })
