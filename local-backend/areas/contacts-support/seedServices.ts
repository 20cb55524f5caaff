import type { Texts } from '../../seed/languages'
import type { ServerPerson } from '../../seed/people'
import { OFFICES } from '../../seed/people-table'
import type { State } from '../../state'
import { SUPPORT_SERVICES } from './supportServices'

/** The ending of a field's name in each language. */
const ENDINGS = { en: 'EN', vi: '', zhCn: 'ZhCn', th: 'Th', zhTw: 'ZhTw', id: 'Id' } as const

const fields = (name: string, texts: Texts) =>
  Object.fromEntries(
    Object.entries(texts).map(([lang, text]) => [name + ENDINGS[lang as keyof typeof ENDINGS], text]),
  )

const personJson = ({ domain, displayName, avatar, title, department }: ServerPerson) => ({
  domain,
  username: displayName,
  avatar,
  title,
  department,
})

const offices = Object.entries(OFFICES)

/** The support services as the directory hands them out. Every third serves all offices, the others a few. */
export const seedServices = ({ people, media }: State) =>
  SUPPORT_SERVICES.map(({ supportContactId, leader, picture, names, descriptions }, index) => {
    const manager = people.filter(({ domain }) => domain === leader)
    const served = index % 3 === 0 ? offices : offices.filter((_, place) => (place + index) % 3 > 0)
    return {
      contactId: supportContactId,
      email: `${supportContactId.replace('service-', '')}@zuridor.example`,
      phone: manager[0]?.phone ?? null,
      isTeams: true,
      isQuibo: index % 2 === 0,
      avatar: picture ? media(picture) : null,
      office: served.map(([id]) => id),
      officeNames: served.map(([, { name }]) => name),
      manager: manager.map(personJson),
      supportMembers: people
        .filter(
          ({ departmentCode, domain }) => departmentCode === manager[0]?.departmentCode && domain !== leader,
        )
        .slice(0, 3)
        .map(personJson),
      isActive: true,
      ...fields('displayName', names),
      ...fields('description', descriptions),
    }
  })
