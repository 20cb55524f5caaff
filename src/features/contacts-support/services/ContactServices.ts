import { orElse } from '@/foundation/helpers/orElse'
import { ContactApi } from '../api/ContactApi'
import type { Colleague } from '../model/Colleague'
import type { SupportService } from '../model/SupportService'
import { ContactHelper } from './ContactHelper'
import { contactLookups as lookups } from './contactLookups'

const orNothing = orElse(undefined)
const orNoOptions = orElse<never[]>([])
const servicesByOffice = orElse<SupportService[]>([])(lookups.getContactServicesByOffice)

/**
 * Directory requests that return an empty list or undefined if they fail, except where noted. Queries use
 * `contactLookups` instead.
 */
export const ContactServices = {
  /** One page of the colleagues of a department. */
  getColleagueList: orNothing(lookups.getColleagueList),

  /** Colleagues found by a text. */
  searchColleague: orElse<Colleague[]>([])(lookups.searchColleague),

  /** Support services of all offices, found by a text. */
  searchContactService: orElse<SupportService[]>([])(lookups.searchContactService),

  getAllOffices: orNoOptions(lookups.getAllOffices),

  async getContactServicesByOffice(office: string | number, page: number, size: number) {
    if (!office || office === 'all') throw new Error('Invalid Office ID')
    return servicesByOffice(office, page, size)
  },

  getAllBU: orNoOptions(lookups.getAllBU),
  getDepartmentListByBU: orNoOptions(lookups.getDepartmentListByBU),

  /** Takes an account name, a department code, or both. */
  getDepartmentProfile: orNothing(lookups.getDepartmentProfile),

  /** Throws if the request fails. Returns no value if there is no such service. */
  getSupportServiceDetail: async (contactId: string) =>
    ContactHelper.formatSupportService((await ContactApi.getSupportServiceDetail(contactId)).data.contact),
}
