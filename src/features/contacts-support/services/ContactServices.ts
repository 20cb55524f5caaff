import { orElse } from '@/foundation/helpers/orElse'
import { type ColleagueSearch, ContactApi, type PeopleSearch } from '../api/ContactApi'
import type { Colleague, ColleaguePage } from '../model/Colleague'
import type { SupportService } from '../model/SupportService'
import { ContactHelper } from './ContactHelper'

export const ContactServices = {
  /** One page of a department; nothing when it cannot be had. */
  getColleagueList: orElse(undefined)(async (search: ColleagueSearch): Promise<ColleaguePage> => {
    const { colleagues, offices, buCode, deptCode, totalElements } = (
      await ContactApi.getColleagueList(search)
    ).data
    if (!colleagues || !offices) throw new Error('Invalid Data')
    return {
      currentBUCode: buCode,
      currentDeptCode: deptCode,
      total: totalElements,
      availableOfficeList: offices.map((office) => ({ id: office, displayName: office })),
      page: search.page,
      colleagueList: colleagues,
    }
  }),

  /** Colleagues found by a text; none when the search fails. */
  searchColleague: orElse<Colleague[]>([])(async ({ param }: { param: PeopleSearch }) =>
    ContactHelper.formatFoundColleagues((await ContactApi.searchColleague(param)).data),
  ),

  /** Support services of all offices, found by a text. */
  searchContactService: orElse<SupportService[]>([])(async (queryTxt: string) => {
    const { contacts } = (
      await ContactApi.getServiceContacts({ queryTxt, page: 0, size: 100, office: 'all' })
    ).data
    return contacts.filter(Boolean).map((contact) => ContactHelper.formatSupportService(contact))
  }),
}
