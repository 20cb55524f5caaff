import type { FilterOption } from '@/foundation/constants/AppConstants'

/** A person in the company directory. */
export type Colleague = {
  userId: string
  domain: string
  displayName: string
  avatar?: string | null
  title?: string | null
  department?: string | null
  workingEmail?: string | null
}

/** One page of the colleagues of a department. */
export type ColleaguePage = {
  currentBUCode?: string
  currentDeptCode?: string
  /** The number of colleagues on all pages. */
  total?: number
  /** The offices in which the department has people. */
  availableOfficeList: FilterOption[]
  page: number
  colleagueList: Colleague[]
}
