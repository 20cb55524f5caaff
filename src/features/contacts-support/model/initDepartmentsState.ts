import { action, observable, runInAction } from 'mobx'
import { ALL_TAG, type FilterOption } from '@/foundation/constants/AppConstants'
import { currentRootStore } from '@/foundation/state/useStores'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { ContactServices } from '../services/ContactServices'

type Chosen = { domain: string }

type DepartmentsState = {
  deptCode?: string
  /** Set if the user has selected a person instead of a department. */
  currentUserDomain?: string
  currentProfile?: Chosen
  currentBU?: FilterOption
  /** Whether a business unit is selected, but none of its departments, because they have not loaded yet. */
  isUnitOpen?: boolean
}

export type DepartmentParams = { data?: string; domain?: string }

const own = () => currentRootStore().userStore.profile

/** The selection of the shown department, directly or through a person. Each screen has its own. */
export function initDepartmentsState() {
  const state = observable<DepartmentsState>(
    {
      deptCode: undefined,
      currentUserDomain: undefined,
      currentProfile: undefined,
      currentBU: undefined,
      isUnitOpen: false,
    },
    undefined,
    { deep: false },
  )
  /** Incremented with every selection, so that a late response does not overwrite a newer selection. */
  let choices = 0

  const show = action((deptCode?: string, person?: Chosen) => {
    choices++
    state.deptCode = deptCode
    state.currentProfile = person
    state.currentUserDomain = person?.domain
    state.isUnitOpen = false
  })
  const updateCurrentProfile = ({ domain }: Chosen) => show(undefined, { domain })
  const onChangeDepartment = (option?: FilterOption) => {
    if (option && option.id !== ALL_TAG.id) show(String(option.id))
  }

  return {
    state,
    updateCurrentProfile,
    onChangeDepartment,

    onRouteParamsChange({ data, domain = own()?.domain ?? '' }: DepartmentParams = {}) {
      if (data) show(data)
      else if (domain) updateCurrentProfile({ domain })
    },

    /** Selects the user's own business unit, unless another one is selected. */
    updateBUData: action((option?: FilterOption) => {
      state.currentBU ??= option
    }),

    /** Selects the business unit of the shown department, which a link or a colleague may have opened. */
    followDepartment: action((unit?: FilterOption) => {
      if (unit && !state.isUnitOpen) state.currentBU = unit
    }),

    async onChangeBu(option?: FilterOption) {
      if (!option || option.id === (state.currentBU ?? ALL_TAG).id) return
      const choice = ++choices
      runInAction(() => {
        state.currentBU = option
        state.isUnitOpen = true
      })
      const { divCode, departmentCode, domain } = own() ?? {}
      if (option.id === divCode && domain) return show(departmentCode ?? undefined, { domain })
      const [first] = await ContactServices.getDepartmentListByBU(String(option.id), 0)
      if (choice === choices) onChangeDepartment(first)
    },
  }
}

export const useDepartmentController = () => useLocalStateContext<ReturnType<typeof initDepartmentsState>>()
