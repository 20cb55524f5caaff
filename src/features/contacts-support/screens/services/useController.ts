import { observable, runInAction } from 'mobx'
import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'
import { useLocalStateContext } from '@/foundation/state/withLocalState'

export function initSupportContactState() {
  const state = observable<{ currentOffice: FilterOption[] }>({ currentOffice: [ALL_TAG] }, undefined, {
    deep: false,
  })
  const updateCurrentOffice = (list: FilterOption[]) =>
    runInAction(() => {
      state.currentOffice = list
    })
  return { state, updateCurrentOffice }
}

export const useController = () => useLocalStateContext<ReturnType<typeof initSupportContactState>>()
