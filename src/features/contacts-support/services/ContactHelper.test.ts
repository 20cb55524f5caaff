import { ContactHelper } from './ContactHelper'

const namesOf = (texts: object) => {
  const { multilangContent } = ContactHelper.formatSupportService({ contactId: 'it', ...texts })
  return Object.values(multilangContent).map(({ displayName, description }) => displayName ?? description)
}

test.each([
  ['one name for all', { displayNameTh: 'ไอที' }, Array(6).fill('ไอที')],
  [
    'a name of its own where there is one',
    { displayName: 'Hỗ trợ', displayNameEN: 'Help' },
    ['Help', 'Hỗ trợ', 'Help', 'Help', 'Help', 'Help'],
  ],
  [
    'no language for a description alone',
    { displayNameEN: '', descriptionEN: 'Networks', displayName: 'Hỗ trợ' },
    Array(6).fill('Hỗ trợ'),
  ],
  ['nothing without a name', {}, Array(6).fill(undefined)],
])('a support service has %s', (_, texts, expected) => {
  expect(namesOf(texts)).toEqual(expected)
})

test('malformed people in a search response are skipped', () => {
  const Result = ['{"name_azure_format":"Phúc"}', '{', undefined].map((datadetail) => ({
    _source: { datadetail },
  }))
  const found = ContactHelper.formatFoundColleagues({ Result: [null as never, ...Result] })
  expect(found.map(({ displayName }) => displayName)).toEqual(['Phúc'])
  expect(ContactHelper.formatFoundColleagues({ Result: null as never })).toEqual([])
})

test('people of a service use their account name as userId; a missing service stays undefined', () => {
  const manager = [{ username: 'Phúc Lý', domain: 'phuc.ly' }]
  expect(ContactHelper.formatSupportService({ contactId: 'it', manager })).toMatchObject({
    manager: [{ displayName: 'Phúc Lý', userId: 'phuc.ly' }],
    supportMembers: [],
  })
  expect(ContactHelper.formatSupportService(undefined)).toBeUndefined()
})
