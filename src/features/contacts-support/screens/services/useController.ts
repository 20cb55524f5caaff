import { observable, runInAction } from 'mobx'
import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'
import { useLocalStateContext } from '@/foundation/state/withLocalState'

type ServicesState = { currentOffice: FilterOption[] }

export const initSupportContactState = (): ServicesState =>
  observable({ currentOffice: [ALL_TAG] }, undefined, { deep: false })

export function useController() {
  const state = useLocalStateContext<ServicesState>()
  const updateCurrentOffice = (list: FilterOption[]) =>
    runInAction(() => {
      state.currentOffice = list
    })
  return { state, updateCurrentOffice }
}
