import type { HrEntry, HrPart } from '../api/HrProfileApi'
import { HrProfileModel } from '../model/HrProfileModel'
import { formatHrProfile } from './formatHrProfile'

const person = (relationship_name: string) => ({ relationship_name }) as any
const family = (...names: string[]): HrPart => ({ data_type: 'relationship', data: names.map(person) })
const detail = (name: string): HrPart => ({ data_type: 'profile', data: { name } as any })
test.each<[string, HrPart[], HrEntry['employee_id'], unknown[]]>([
  [
    'skips all parts after both types were found',
    [family('A'), detail('P'), family('B')],
    '0012',
    [12, 'P', 'A'],
  ],
  [
    'continues after an empty list of relatives',
    [detail('P'), family(), family('B')],
    undefined,
    [0, 'P', 'B'],
  ],
  [
    'takes the first profile part that has data',
    [{ data_type: 'profile', data: null }, detail('P')],
    7.9,
    [7, 'P'],
  ],
])('%s', (_, data, employee_id, expected) => {
  const record = formatHrProfile({ employee_id, code: 'c', login: 'l', data })
  const names = record.relationships?.map((each) => each.relationship_name) ?? []
  expect([record.id, record.detailInfo?.name, ...names]).toEqual(expected)
})

test('missing values and numbers do not invalidate the rest of the HR record', () => {
  const detailInfo = { tax_no: 8312, name: 'P', birthday: {} }
  const relatives = [null, { relationship_name: 'A', mobile: 84901, is_emergency: null }]
  const data = [
    { data_type: 'profile', data: detailInfo },
    { data_type: 'relationship', data: relatives },
  ] as unknown as HrPart[]
  const record = formatHrProfile({ code: null!, login: null!, data })
  expect(HrProfileModel.is(record)).toBe(true)
  expect(record.detailInfo).toMatchObject({ tax_no: '8312', name: 'P', birthday: null })
  expect(record.relationships).toMatchObject([
    { relationship_name: 'A', mobile: '84901', is_emergency: false },
  ])
})
