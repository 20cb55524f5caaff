import { action, observable, runInAction } from 'mobx'
import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'
import { currentRootStore } from '@/foundation/state/useStores'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { ContactServices } from '../services/ContactServices'

type ColleaguesState = {
  /** Whether the department named by a link is still loading. */
  isHandlingFromRoute: boolean
  currentBU?: FilterOption
  currentDept?: FilterOption
  currentOffice?: FilterOption
}

export type ColleagueParams = { department?: string; office?: string }

const named = (name: string): FilterOption => ({ id: name, displayName: name })
/** `ALL_TAG` is the placeholder while nothing is selected, not a real business unit or department. */
const isNone = (option?: FilterOption) => option?.id === ALL_TAG.id
const own = () => currentRootStore().userStore.profile

/** The filter of the list of colleagues. Each screen has its own. */
export function initColleaguesState() {
  const state = observable<ColleaguesState>(
    { isHandlingFromRoute: false, currentBU: undefined, currentDept: undefined, currentOffice: undefined },
    undefined,
    { deep: false },
  )
  /** Incremented with every selection and every link, so that outdated responses can be ignored. */
  let choices = 0

  function takeDepartment(option?: FilterOption) {
    const { departmentCode, office } = own() ?? {}
    state.currentDept = option
    state.currentOffice = option && office && option.id === departmentCode ? named(office) : ALL_TAG
  }

  return {
    state,

    updateCurrentBU: action((option?: FilterOption) => {
      // Keep the department: without a new response, `onFetchedDepartmentList` would not select one again.
      if (isNone(option) || option?.id === state.currentBU?.id) return
      choices++
      state.currentBU = option
      state.currentDept = undefined
      state.currentOffice = undefined
    }),
    updateCurrentDept: action((option?: FilterOption) => {
      // Selecting the current department again keeps the selected office.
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
