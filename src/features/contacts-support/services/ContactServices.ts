import { orElse } from '@/foundation/helpers/orElse'
import { ContactApi } from '../api/ContactApi'
import type { SupportService } from '../model/SupportService'
import { ContactHelper } from './ContactHelper'

export const ContactServices = {
  /** Support services of all offices, found by a text. */
  searchContactService: orElse<SupportService[]>([])(async (queryTxt: string) => {
    const { contacts } = (
      await ContactApi.getServiceContacts({ queryTxt, page: 0, size: 100, office: 'all' })
    ).data
    return contacts.map((contact) => ContactHelper.formatSupportService(contact))
  }),
}
