import { introduce, writtenOf } from './introductions'
import { type Lang, mapTexts, type Texts } from './languages'
import {
  DEPARTMENTS,
  type Department,
  GUEST,
  OFFICES,
  type Office,
  PEOPLE_TABLE,
  TEAM_LEADERS,
} from './people-table'
import { createRandom } from './random'
import type { ServerSkill } from './skills'

export interface ServerPerson {
  userId: string
  domain: string
  code: string
  displayName: string
  fullName: string
  gender: string
  title: string
  department: string
  departmentCode: string
  divCode: string
  office: string
  avatar: string | null
  coverPhoto: string | null
  phone: string
  quibo: string | null
  quiboId: string | null
  workingEmail: string
  personalEmail: string
  lineManagerDomain: string | null
  lineManagerName: string | null
  teamLead: string | null
  teamLeadName: string | null
  buddy: string | null
  buddyDomain: string | null
  userWallId: string
  isNewUser: boolean
  isPrivate: boolean
  isActive: boolean
  active: boolean
  roleId: string
  userStatus: string | null
  seniority: string
  personalSkill: ServerSkill[]
  coreValue: ServerSkill[]
  introductionV2: {
    multiLanguageData: Partial<Record<Lang, { description: string }>>
    priorityLanguage: Lang
  }
  /** These dates are not sent directly, because each person decides how they are shown. */
  bornOn: string
  joinedOn: string
  motherTongue: Lang
  departmentKey: Department
  officeKey: Office
}

const DAY = 86_400_000
const isoDay = (time: number) => new Date(time).toISOString().slice(0, 10)

export function seedPeople(
  media: (path: string) => string,
  skills: ServerSkill[],
  now: number,
  /** Called with every introduction, so that it can be translated later. */
  onText: (texts: Texts) => void = () => {},
) {
  const random = createRandom(7)
  const personal = skills.filter((skill) => skill.type === 'PERSONAL')
  const values = skills.filter((skill) => skill.type === 'CORPORATE')
  const leads = new Map<string, ServerPerson>()
  const people: ServerPerson[] = []

  for (const [i, row] of PEOPLE_TABLE.trim().split('\n').entries()) {
    const [domain, displayName, fullName, sex, lang, officeKey, departmentKey, title] = row.split('|') as [
      string,
      string,
      string,
      string,
      Lang,
      Office,
      Department,
      string,
    ]
    const department = DEPARTMENTS[departmentKey]
    const office = OFFICES[officeKey]
    const manager = leads.get(departmentKey) ?? people[0]
    const phone = office.dial + String(random.int(10_000_000, 99_999_999))
    const joined = now - random.int(20, 3800) * DAY
    const isNewUser = now - joined < 90 * DAY
    const introduction = introduce(lang, i, title, office.name)
    onText(introduction)
    const person: ServerPerson = {
      userId: `u${1001 + i}`,
      domain,
      code: `ZR${String(20114 + i * 37).padStart(6, '0')}`,
      displayName,
      fullName,
      gender: sex === 'f' ? 'FEMALE' : 'MALE',
      title,
      department: department.name,
      departmentCode: department.code,
      divCode: department.division,
      office: office.name,
      avatar: media(`people/${domain}.webp`),
      coverPhoto: i % 4 === 3 ? null : media(`covers/${(i % 6) + 1}.webp`),
      phone: i % 17 === 16 ? 'N/A' : phone,
      quibo: i % 13 === 12 ? 'N/A' : phone.slice(1),
      quiboId: `q${88_000 + i}`,
      workingEmail: `${domain}@zuridor.example`,
      personalEmail: `${domain.replace('.', '')}@mail.example`,
      lineManagerDomain: manager?.domain ?? null,
      lineManagerName: manager?.displayName ?? null,
      teamLead: manager?.domain ?? null,
      teamLeadName: manager?.displayName ?? null,
      buddy: null,
      buddyDomain: null,
      userWallId: `wall-u${1001 + i}`,
      isNewUser,
      isPrivate: false,
      isActive: true,
      active: true,
      roleId: 'MEMBER',
      userStatus: null,
      seniority: manager ? 'Professional' : 'Executive',
      personalSkill: random.sample(personal, random.int(2, 6)),
      coreValue: random.sample(values, random.int(1, 3)),
      introductionV2: {
        multiLanguageData: mapTexts(
          writtenOf(introduction, lang, i % 3 === 0 || domain === GUEST),
          (description) => ({
            description,
          }),
        ),
        priorityLanguage: lang,
      },
      bornOn: isoDay(now - random.int(24 * 365, 55 * 365) * DAY),
      joinedOn: isoDay(joined),
      motherTongue: lang,
      departmentKey,
      officeKey,
    }
    if (isNewUser && manager) {
      const buddy = people.findLast((each) => each.departmentKey === departmentKey) ?? manager
      person.buddy = buddy.displayName
      person.buddyDomain = buddy.domain
    }
    if (!leads.has(departmentKey)) leads.set(departmentKey, person)
    people.push(person)
    const leader = people.find((each) => each.domain === TEAM_LEADERS[domain])
    if (leader) Object.assign(person, { teamLead: leader.domain, teamLeadName: leader.displayName })
  }
  return people
}

/** The short form of a person in other records. */
export const overviewOf = (person: ServerPerson) => ({
  userId: person.userId,
  domain: person.domain,
  displayName: person.displayName,
  userWallId: person.userWallId,
  roleId: person.roleId,
  title: person.title,
  avatar: person.avatar,
  department: person.department,
  phone: person.phone,
  workingEmail: person.workingEmail,
  quibo: person.quibo,
})
