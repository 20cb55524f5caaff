import { action, observable, runInAction } from 'mobx'
import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'
import { currentRootStore } from '@/foundation/state/useStores'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { ContactServices } from '../services/ContactServices'

type ColleaguesState = {
  /** A link has named a department that is still being looked up. */
  isHandlingFromRoute: boolean
  currentBU?: FilterOption
  currentDept?: FilterOption
  currentOffice?: FilterOption
}

export type ColleagueParams = { department?: string; office?: string }

const named = (name: string): FilterOption => ({ id: name, displayName: name })
/** Stands where nothing is chosen yet; there is no such unit or department. */
const isNone = (option?: FilterOption) => option?.id === ALL_TAG.id
const own = () => currentRootStore().userStore.profile

/** Whose colleagues are shown, and how that is chosen. One for each screen. */
export function initColleaguesState() {
  const state = observable<ColleaguesState>(
    { isHandlingFromRoute: false, currentBU: undefined, currentDept: undefined, currentOffice: undefined },
    undefined,
    { deep: false },
  )
  /** Grows with every choice and every link, so that an answer knows whether it is still wanted. */
  let choices = 0

  function takeDepartment(option?: FilterOption) {
    const { departmentCode, office } = own() ?? {}
    state.currentDept = option
    state.currentOffice = option && office && option.id === departmentCode ? named(office) : ALL_TAG
  }

  return {
    state,

    updateCurrentBU: action((option?: FilterOption) => {
      // Its departments are here already: nothing would choose one of them again.
      if (isNone(option) || option?.id === state.currentBU?.id) return
      choices++
      state.currentBU = option
      state.currentDept = undefined
      state.currentOffice = undefined
    }),
    updateCurrentDept: action((option?: FilterOption) => {
      // Confirmed once more, it keeps the office that was chosen in it.
      if (isNone(option) || (option && option.id === state.currentDept?.id)) return
      choices++
      takeDepartment(option)
    }),
    updateCurrentOffice: action((option?: FilterOption) => {
      choices++
      state.currentOffice = option
    }),

    onFetchedBU: action((units: FilterOption[]) => {
      state.currentBU ??= units.find(({ id }) => id === own()?.divCode)
    }),
    onFetchedDepartmentList: action((departments: FilterOption[]) => {
      if (!departments.length || !state.currentBU?.id || state.currentDept) return
      takeDepartment(departments.find(({ id }) => id === own()?.departmentCode) ?? departments[0])
    }),

    async onRouteParamsChange({ department, office }: ColleagueParams) {
      if (!department) return
      const choice = ++choices
      runInAction(() => {
        state.isHandlingFromRoute = true
      })
      const profile = await ContactServices.getDepartmentProfile(undefined, department)
      runInAction(() => {
        state.isHandlingFromRoute = false
        if (!profile || choice !== choices) return
        const { buCode = '', parentDepartmentName = '', departmentName = '' } = profile
        state.currentBU = { id: buCode, displayName: parentDepartmentName }
        state.currentDept = { id: department, displayName: departmentName }
        state.currentOffice = office ? named(office) : ALL_TAG
      })
    },
  }
}

export const useColleaguesController = () => useLocalStateContext<ReturnType<typeof initColleaguesState>>()
