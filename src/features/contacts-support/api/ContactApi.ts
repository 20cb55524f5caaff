import { ALL_TAG } from '@/foundation/constants/AppConstants'
import { apiClient } from '@/foundation/http/apiClient'
import { registerApis } from '@/foundation/registries/apiRegistry'
import type { Colleague } from '../model/Colleague'
import type { Department, DepartmentPerson } from '../model/DepartmentProfile'
import type { ServerServiceContact } from '../model/SupportService'

/** `office` is an id, or "all". */
export type ServiceContactSearch = {
  office?: string | number
  page: number
  queryTxt?: string
  size?: number
}

export type ColleagueSearch = {
  /** Counts from 0. */
  page: number
  /** The name of the office. Undefined or the id of `ALL_TAG` means all offices. */
  office?: string | number
  deptCode: string
}
type ColleagueAnswer = {
  colleagues: Colleague[]
  offices: string[]
  buCode: string
  deptCode: string
  totalElements: number
}

type DepartmentAnswer = {
  department: Department
  lineManager: DepartmentPerson | null
  /** The requested person, or the department head if the request named only a department. */
  myProfile: DepartmentPerson
  managedProfiles: DepartmentPerson[]
}

export type FoundColleagues = { Result?: { _source?: { datadetail?: string } }[] }
export type PeopleSearch = {
  s: string
  /** The account name of the user who searches. */
  du?: string
  /** The page, counted from 0. */
  p: number
  sz: number
}

type ServerBusinessUnit = { businessUnitCode: string; businessUnitName: string }
type ServerDepartment = { departmentCode: string; departmentName: string }

const searchContacts = (
  version: 'search' | 'searchV2',
  { office, page, queryTxt, size = 15 }: ServiceContactSearch,
) =>
  apiClient.get<{ contacts: ServerServiceContact[] }>(`/features/v1/contact/${version}`, {
    params: {
      page,
      size,
      role: 'user',
      ...(office && office !== 'all' && { office }),
      ...(queryTxt && { searchText: queryTxt }),
    },
  })

export const ContactApi = {
  /** Uses the company search, restricted to people. */
  searchColleague: (param: PeopleSearch) =>
    apiClient.post<FoundColleagues>('/search/api/search/search', {
      param: { ...param, ft: JSON.stringify({ src: 'HR' }) },
    }),

  getColleagueList: ({ page, office, deptCode }: ColleagueSearch) =>
    apiClient.get<Partial<ColleagueAnswer>>('/users/v1/profile/colleagues', {
      params: { page, office: office && office !== ALL_TAG.id ? office : 'all', departmentCode: deptCode },
    }),

  /** Contacts with the offices that they serve. */
  getAllOffice: (search: ServiceContactSearch) => searchContacts('search', search),

  getServiceContacts: (search: ServiceContactSearch) => searchContacts('searchV2', search),

  getAllBU: () => apiClient.get<Partial<ServerBusinessUnit>[]>('/features/v1/bu/list-code-and-name'),

  getDeptListByBU: (buCode: string, page: number) =>
    apiClient.get<ServerDepartment[]>('/features/v1/contact/get-departments-by-bu', {
      params: { buCode, page, size: 999 },
    }),

  /** Finds a department by a person's account name, by its code, or by both. Either can be empty. */
  getDepartmentProfile: (domain: string, department: string) =>
    apiClient.get<Partial<DepartmentAnswer>>('/features/v1/contact/departments/masterProfile', {
      params: { domain, department },
    }),

  getSupportServiceDetail: (contactId: string) =>
    apiClient.get<{ contact?: ServerServiceContact | null }>('/features/v1/contact/detail', {
      params: { contactId },
    }),

  /** `domain` is the person's account name. */
  getProfilePhone: (domain: string) =>
    apiClient.get<string>('/users/v1/profile/phone', { params: { domain } }),

  getProfileQuibo: (domain: string) =>
    apiClient.get<string>('/users/v1/profile/quibo', { params: { domain } }),
}

declare module '@/foundation/registries/apiRegistry' {
  interface ApiRegistry {
    ContactApi: typeof ContactApi
  }
}
registerApis({ ContactApi })
