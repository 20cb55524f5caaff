import type { ServerPerson } from '../../seed/people'
import { OFFICES } from '../../seed/people-table'
import { createRandom } from '../../seed/random'

const RELATIVES = {
  vi: ['Nguyễn Văn An', 'Trần Thị Bình', 'Lê Minh Châu', 'Lê Gia Khang'],
  en: ['Robert Hayes', 'Margaret Hayes', 'Alex Rowan', 'Poppy Rowan'],
  zhCn: ['李国强', '王秀兰', '张晓', '张乐乐'],
  th: ['ประสิทธิ์ แสงทอง', 'สุดา แสงทอง', 'กานต์ แสงทอง', 'น้ำใส แสงทอง'],
  zhTw: ['林建國', '陳淑芬', '吳子安', '吳小樂'],
  id: ['Hendra Kusuma', 'Sri Wahyuni', 'Dimas Arya', 'Kirana Arya'],
}

/** An employee's record as the HR system keeps it. All numbers are made up. */
export function hrEntryOf(person: ServerPerson) {
  const random = createRandom(Number(person.userId.slice(1)))
  const digits = (count: number) => Array.from({ length: count }, () => random.int(0, 9)).join('')
  const office = OFFICES[person.officeKey]
  const address = `${random.int(2, 190)} Garden Street, ${office.name.split(', ')[1]}`
  const [father, mother, partner, child] = RELATIVES[person.motherTongue]
  const spouse = person.gender === 'FEMALE' ? { code: 'HS', name: 'Husband' } : { code: 'WF', name: 'Wife' }
  const relative = (index: number, code: string, type: string, name: string | undefined, urgent = false) => ({
    mobile: office.dial + digits(8),
    relationship_name: name,
    relationship_line_id: index,
    relationship_type_code: code,
    relationship_type: type,
    address,
    is_emergency: urgent,
  })
  return {
    employee_id: person.userId.slice(1),
    code: person.code,
    login: person.domain,
    data: [
      {
        data_type: 'profile',
        data: {
          name: person.fullName,
          personal_email: person.personalEmail,
          address,
          address_temp: address,
          birthday: person.bornOn.split('-').reverse().join('/'),
          id_no: digits(12),
          id_nationality: office.country,
          id_issueplace: office.country,
          id_issuedate: '14/06/2021',
          id_expiry_date: '14/06/2036',
          tax_no: digits(10),
          si_no: digits(10),
          bank: 'Riverbank Commercial Bank',
          bank_acc: digits(13),
          bank_acc_name: person.displayName.toUpperCase(),
        },
      },
      {
        data_type: 'relationship',
        data: [
          relative(1, 'FR', 'Father', father),
          relative(2, 'MR', 'Birth mother', mother, true),
          relative(3, spouse.code, spouse.name, partner, true),
          relative(4, random.chance(0.5) ? 'CHG' : 'CHB', 'Child', child),
        ],
      },
    ],
  }
}
