import { LANGS } from '../../seed/languages'
import type { ServerPerson } from '../../seed/people'
import { OFFICES } from '../../seed/people-table'
import type { State } from '../../state'
import { ENDINGS, fields } from './fields'
import { ABOUT, TIMES } from './serviceTexts'
import { SUPPORT_SERVICES } from './supportServices'

const personJson = ({ domain, displayName, avatar, title, department }: ServerPerson) => ({
  domain,
  username: displayName,
  avatar,
  title,
  department,
})

const offices = Object.entries(OFFICES)
/** Offices that only the first services cover, with the number of those services. */
const SMALL: Partial<Record<string, number>> = { lon: 15, szx: 16 }

/** Every third service covers all offices, the others only some. */
const serves = (index: number) => (_office: unknown, place: number) =>
  offices[place][0] in SMALL
    ? index < (SMALL[offices[place][0]] ?? 0)
    : index % 3 === 0 || (place + index) % 3 > 0

const timesIn = (index: number) =>
  Object.fromEntries(
    LANGS.map((lang) => [
      `availabilities${ENDINGS[lang]}`,
      TIMES[index % TIMES.length].map(([days, time, disable = false]) => ({
        dateSupport: days[lang],
        time,
        disable,
      })),
    ]),
  )

/** The support services as the API returns them. */
export const seedServices = ({ people, media }: State) =>
  SUPPORT_SERVICES.map(({ supportContactId, leader, picture, names, descriptions }, index) => {
    const manager = people.filter(({ domain }) => domain === leader)
    const served = offices.filter(serves(index))
    return {
      contactId: supportContactId,
      email: index % 11 === 10 ? null : `${supportContactId.replace('service-', '')}@zuridor.example`,
      phone: manager[0]?.phone ?? null,
      isTeams: index % 4 !== 3,
      isQuibo: index % 2 === 0,
      avatar: picture ? media(picture) : null,
      imageCover: index % 5 === 4 ? null : media(`covers/${(index % 6) + 1}.webp`),
      office: served.map(([id]) => id),
      officeNames: served.map(([, { name }]) => name),
      manager: manager.map(personJson),
      supportMembers: people
        .filter(
          ({ departmentCode, domain }) => departmentCode === manager[0]?.departmentCode && domain !== leader,
        )
        .slice(0, index % 7 === 6 ? 0 : 3)
        .map(personJson),
      isActive: true,
      ...fields('displayName', names),
      ...fields('description', descriptions),
      ...fields('about', ABOUT[index % 3] ?? {}),
      ...timesIn(index),
    }
  })
