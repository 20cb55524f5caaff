import type { FilterOption } from '@/foundation/constants/AppConstants'
import { readEach } from '@/foundation/helpers/readEach'
import { GoneError } from '@/foundation/http/isMissing'
import {
  type ColleagueSearch,
  ContactApi,
  type PeopleSearch,
  type ServiceContactSearch,
} from '../api/ContactApi'
import type { ColleaguePage } from '../model/Colleague'
import type { DepartmentProfile } from '../model/DepartmentProfile'
import { ContactHelper } from './ContactHelper'

/** One page of services. `received` includes those that could not be read. */
const getServicePage = async (search: ServiceContactSearch) => {
  const { contacts } = (await ContactApi.getServiceContacts(search)).data
  const data = readEach(contacts.filter(Boolean), (contact) => ContactHelper.formatSupportService(contact))
  return { data, received: contacts.length }
}
const servicesOf = async (search: ServiceContactSearch) => (await getServicePage(search)).data

/** Directory requests that throw if they fail. Those in `ContactServices` return an empty result instead. */
export const contactLookups = {
  getServicePage,

  async getColleagueList(search: ColleagueSearch): Promise<ColleaguePage> {
    const { colleagues, offices, buCode, deptCode, totalElements } = (
      await ContactApi.getColleagueList(search)
    ).data
    if (!colleagues || !offices) throw new Error('Invalid Data')
    return {
      currentBUCode: buCode,
      currentDeptCode: deptCode,
      total: totalElements,
      // People without an office add an empty entry.
      availableOfficeList: offices.filter(Boolean).map((office) => ({ id: office, displayName: office })),
      page: search.page,
      colleagueList: colleagues,
    }
  },

  searchColleague: async ({ param }: { param: PeopleSearch }) =>
    ContactHelper.formatFoundColleagues((await ContactApi.searchColleague(param)).data),

  searchContactService: (queryTxt: string) => servicesOf({ queryTxt, page: 0, size: 100, office: 'all' }),

  getContactServicesByOffice: (office: string | number, page: number, size: number) =>
    servicesOf({ office, page, size }),

  /** All offices that have a support service. */
  async getAllOffices(): Promise<FilterOption[]> {
    const { contacts } = (await ContactApi.getAllOffice({ office: '', page: 0, size: 10_000 })).data
    const offices = contacts.flatMap((contact) =>
      (contact?.office ?? []).flatMap((id, place): [string, string][] => {
        const name = contact.officeNames?.[place]
        return id && name ? [[id, name]] : []
      }),
    )
    return Array.from(new Map(offices), ([id, displayName]) => ({ id, displayName })).sort((a, b) =>
      a.displayName.localeCompare(b.displayName),
    )
  },

  getAllBU: async (): Promise<FilterOption[]> =>
    readEach((await ContactApi.getAllBU()).data, ({ businessUnitCode, businessUnitName }) => ({
      id: businessUnitCode ?? '',
      displayName: businessUnitName || businessUnitCode || '',
    })),

  getDepartmentListByBU: async (buCode: string, page: number): Promise<FilterOption[]> =>
    readEach((await ContactApi.getDeptListByBU(buCode, page)).data, ({ departmentCode, departmentName }) => ({
      id: departmentCode,
      displayName: departmentName || departmentCode,
    })),

  async getDepartmentProfile(domain = '', department = ''): Promise<DepartmentProfile> {
    const answer = (await ContactApi.getDepartmentProfile(domain, department)).data
    const { lineManager, myProfile, managedProfiles } = answer
    // New colleagues may have no department yet.
    if (!answer.department) throw new GoneError('There is no such department')
    // The head's post can be vacant. A person who was asked for must be there.
    if (myProfile ? !managedProfiles : domain) throw new Error('Invalid data')
    return {
      ...answer.department,
      adminsProfile: answer.department.adminsProfile?.filter(Boolean),
      hrbpsProfile: answer.department.hrbpsProfile?.filter(Boolean),
      organization: [
        ...(lineManager ? [lineManager] : []),
        ...(myProfile && myProfile.domain !== lineManager?.domain ? [myProfile] : []),
        ...(managedProfiles ?? []).filter((person) => person && person.domain !== myProfile?.domain),
      ],
      currentProfile: myProfile ?? undefined,
    }
  },
}
