import { action, observable, runInAction } from 'mobx'
import type { FilterOption } from '@/foundation/constants/AppConstants'
import { currentRootStore } from '@/foundation/state/useStores'
import { useLocalStateContext } from '@/foundation/state/withLocalState'
import { ContactServices } from '../services/ContactServices'

type Chosen = { domain: string }

type DepartmentsState = {
  deptCode?: string
  /** Set while a person was chosen, and not a department. */
  currentUserDomain?: string
  currentProfile?: Chosen
  currentBU?: FilterOption
  /** The unit was chosen, and nobody knows its departments yet. */
  isUnitOpen?: boolean
}

export type DepartmentParams = { data?: string; domain?: string }

const own = () => currentRootStore().userStore.profile

/** The department that is shown: chosen by itself, or with a person. One for each screen. */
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
  /** Grows with every choice, so that a late list does not undo a newer one. */
  let choices = 0

  const show = action((deptCode?: string, person?: Chosen) => {
    choices++
    state.deptCode = deptCode
    state.currentProfile = person
    state.currentUserDomain = person?.domain
    state.isUnitOpen = false
  })
  const updateCurrentProfile = ({ domain }: Chosen) => show(undefined, { domain })
  const onChangeDepartment = (option?: FilterOption) => option && show(String(option.id))

  return {
    state,
    updateCurrentProfile,
    onChangeDepartment,

    onRouteParamsChange({ data, domain = own()?.domain ?? '' }: DepartmentParams = {}) {
      if (data) show(data)
      else if (domain) updateCurrentProfile({ domain })
    },

    /** The reader's own unit, unless one is chosen. */
    updateBUData: action((option?: FilterOption) => {
      state.currentBU ??= option
    }),

    async onChangeBu(option?: FilterOption) {
      if (!option || option.id === state.currentBU?.id) return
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
