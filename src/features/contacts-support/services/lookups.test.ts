import { ALL_TAG } from '@/foundation/constants/AppConstants'
import { apiClient } from '@/foundation/http/apiClient'
import { GoneError } from '@/foundation/http/isMissing'
import { ContactApi } from '../api/ContactApi'
import { SupportApi } from '../api/SupportApi'
import { ContactServices } from './ContactServices'
import { contactLookups } from './contactLookups'
import { SupportServices } from './SupportServices'

const answer = (api: object, member: string, data: unknown) =>
  jest.spyOn(api as Record<string, () => Promise<unknown>>, member).mockResolvedValue({ data })

test('offices are sorted by name, without duplicates and entries without a name', async () => {
  answer(ContactApi, 'getAllOffice', {
    contacts: [
      { office: ['hn', 'dn'], officeNames: ['Hanoi', 'Đà Nẵng'] },
      { office: ['hn', 'z'], officeNames: ['Ha Noi', 'Zurich'] },
    ],
  })
  const offices = await ContactServices.getAllOffices()
  expect(offices.map(({ displayName }) => displayName)).toEqual(['Đà Nẵng', 'Ha Noi', 'Zurich'])
  // Services without offices and offices without a name are skipped.
  const gaps = [null, {}, { office: ['1', '2'], officeNames: [null, 'Hanoi'] }]
  answer(ContactApi, 'getAllOffice', { contacts: gaps })
  expect(await ContactServices.getAllOffices()).toEqual([{ id: '2', displayName: 'Hanoi' }])
})

test('getContactServicesByOffice sends no request for an empty office or the value all', async () => {
  const asked = answer(ContactApi, 'getServiceContacts', { contacts: [] })
  for (const office of ['', 'all'])
    await expect(ContactServices.getContactServicesByOffice(office, 0, 15)).rejects.toThrow()
  expect(asked).not.toHaveBeenCalled()
  await ContactServices.getContactServicesByOffice(ALL_TAG.id, 0, 15)
  expect(asked).toHaveBeenCalledWith({ office: -1, page: 0, size: 15 })
})

test('a service that cannot be read counts as received, so that the list goes on after it', async () => {
  answer(ContactApi, 'getServiceContacts', { contacts: [null, { contactId: 'c1' }] })
  const page = await contactLookups.getServicePage({ office: 'hn', page: 0, size: 2 })
  expect([page.data.length, page.received]).toEqual([1, 2])
})

const person = (domain: string) => ({ domain })
test.each([
  ['the line manager first', person('boss'), ['boss', 'me', 'a']],
  ['no duplicate of a person who is their own line manager', person('me'), ['me', 'a']],
  ['no line manager if there is none', null, ['me', 'a']],
])('the reporting line of a department has %s', async (_, lineManager, expected) => {
  const profile = { department: { departmentCode: 'IT' }, lineManager, myProfile: person('me') }
  answer(ContactApi, 'getDepartmentProfile', { ...profile, managedProfiles: [person('me'), person('a')] })
  const line = (await ContactServices.getDepartmentProfile())?.organization
  expect(line?.map(({ domain }) => domain)).toEqual(expected)
  answer(ContactApi, 'getDepartmentProfile', profile)
  expect(await ContactServices.getDepartmentProfile()).toBeUndefined()
})

test('a department without a head can be opened, but not a person who is missing', async () => {
  answer(ContactApi, 'getDepartmentProfile', { department: { departmentCode: 'IT' }, myProfile: null })
  expect(await ContactServices.getDepartmentProfile('', 'IT')).toMatchObject({ organization: [] })
  expect(await ContactServices.getDepartmentProfile('mai.tran')).toBeUndefined()
  answer(ContactApi, 'getDepartmentProfile', { department: null, myProfile: person('new') })
  await expect(contactLookups.getDepartmentProfile('new')).rejects.toThrow(GoneError)
})

test('support requests are filtered by the selected options, and a count of 0 is an empty page', async () => {
  const post = answer(apiClient, 'post', { count: 0, rows: [{}] })
  const provider = [{ id: 7, displayName: 'IT' }]
  const page = await SupportServices.getRequestList({ status: [ALL_TAG], type: [ALL_TAG], provider }, 0)
  expect(page).toEqual([])
  expect(post).toHaveBeenCalledWith(expect.any(String), {
    page: 0,
    pageSize: 10,
    lstStatus: [-1],
    lstType: [],
    lstProviderId: [7],
  })
})

test('categories without texts are skipped, the others have texts in every language', async () => {
  answer(SupportApi, 'getSupportCategories', [
    { categoryid: 1, multiLanguageData: { en: {}, th: { displayName: 'ไอที' } } },
    { categoryid: 2 },
    null,
  ])
  const categories = await SupportServices.getCategories('support')
  expect(categories.map(({ multilangContent }) => multilangContent.en.displayName)).toEqual(['ไอที'])
})
