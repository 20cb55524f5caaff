import { useMutation, useQuery } from '@tanstack/react-query'
import { WorkApi, WorkServices } from '@/features/work'
import { workQueryKeys } from '@/foundation/query/keys/workQueryKeys'
import { queryClient } from '@/foundation/query/queryClient'
import type { DomesticShippingForm, DomesticShippingInfos, Id } from '../model/shipping'

/**
 * The sender's default details, and the offices with their carriers. With `enabled: false` the hook sends no
 * request and only follows the cache.
 */
export function useQueryShippingData({ enabled = true } = {}) {
  const { data, isLoading, isPending, isError, refetch } = useQuery<DomesticShippingInfos>({
    queryKey: workQueryKeys.domesticShipping.queryKey,
    queryFn: async () => (await WorkApi.getDomesticShippingInfos()).data,
    enabled,
    refetchOnMount: 'always',
  })
  return { data, isLoading, isPending, isError: isError && !data, refetch }
}

/** A saved request. It is not cached: a form with an older copy would overwrite later changes. */
export function useQueryShippingFormByTaskId(taskID: number, { enabled = Boolean(taskID) } = {}) {
  const { data, isLoading, isPending, isError, refetch } = useQuery({
    queryKey: workQueryKeys.shippingFormByTask(taskID).queryKey,
    queryFn: () => WorkServices.getDomesticShippingDetailById({ taskID }),
    enabled,
    staleTime: 0,
    gcTime: 0,
  })
  return { data, isLoading, isPending, isError: isError && !data, refetch }
}

export const useMutateSubmitShippingForm = () =>
  useMutation({
    mutationFn: ({
      senderInfo,
      listRecipientInfo,
      additionalServices,
      shippingDetails,
    }: DomesticShippingForm): Promise<{ ID?: Id }[] | undefined> =>
      WorkServices.createDomesticShipping({
        senderInfo,
        listRecipientInfo,
        additionalServices,
        shippingDetails,
      }),
  })

export const useMutateSubmitEditShippingForm = (taskID: number) =>
  useMutation({
    mutationFn: (postData: Parameters<typeof WorkServices.editDomesticShippingDetailById>[0]['postData']) =>
      WorkServices.editDomesticShippingDetailById({ taskID, postData }),
    // Also after an error, because the change can have been saved although its response was lost.
    onSettled: () => {
      // The detail screen and the lists show the sender and the parcels too.
      void queryClient.invalidateQueries({ queryKey: workQueryKeys.taskDetail(String(taskID)).queryKey })
      void queryClient.invalidateQueries({ queryKey: workQueryKeys.myForms._def })
    },
  })
