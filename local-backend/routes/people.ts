import type { Context } from 'hono'
import { tellOfConnection } from '../areas/home-notifications/inboxes'
import { type App, type Backend, bodyOf, data, numberQuery, type Routes } from '../backend'
import { fold } from '../fold'
import { overviewOf, type ServerPerson } from '../seed/people'
import { localeOf, type State, type UserSetting } from '../state'

const DAY = 86_400_000
const DATE = { month: 'short', day: 'numeric', timeZone: 'UTC' } as const
const FULL_DATE = { ...DATE, year: 'numeric' } as const

const birthdayText = (person: ServerPerson, { birthday }: UserSetting, locale: string) =>
  birthday === 'DO_NOT_SHOW'
    ? null
    : new Date(person.bornOn).toLocaleDateString(locale, birthday === 'DAY_MONTH_YEAR' ? FULL_DATE : DATE)

const anniversaryText = (person: ServerPerson, { fullYear }: UserSetting, locale: string) => {
  if (fullYear === 'DO_NOT_SHOW') return null
  if (fullYear === 'ONBOARD_DATE') return new Date(person.joinedOn).toLocaleDateString(locale, FULL_DATE)
  const days = Math.floor((Date.now() - Date.parse(person.joinedOn)) / DAY)
  const count = (amount: number, unit: string) =>
    amount ? [amount.toLocaleString(locale, { style: 'unit', unit, unitDisplay: 'long' })] : []
  const parts = [...count(Math.floor(days / 365), 'year'), ...count(days % 365, 'day')]
  return new Intl.ListFormat(locale, { type: 'unit' }).format(parts)
}

export function profileOf(state: State, person: ServerPerson | undefined, viewer: ServerPerson) {
  if (!person) return null
  const { bornOn, joinedOn, motherTongue, departmentKey, officeKey, ...profile } = person
  const setting = state.settings.get(person.userId) as UserSetting
  const locale = localeOf(state, viewer)
  return {
    ...profile,
    joinDate: joinedOn,
    dob: birthdayText(person, setting, locale),
    dayOfWork: anniversaryText(person, setting, locale),
    birthday: setting.birthday,
    fullYear: setting.fullYear,
    isConnected: state.connections.get(viewer.userId)?.has(person.userId) ?? false,
  }
}

export function findPeople(people: ServerPerson[], keyword = '') {
  const words = fold(keyword).split(/\s+/).filter(Boolean)
  return people.filter((person) => {
    const text = fold(
      `${person.displayName} ${person.fullName} ${person.domain} ${person.title} ${person.department}`,
    )
    // All e-mail addresses end in the same domain, so search them only for words with an "@".
    return words.every((word) => (word.includes('@') ? fold(person.workingEmail) : text).includes(word))
  })
}

const page = <T>(list: T[], offset: number, limit: number) => list.slice(offset, offset + limit)

function searchRoutes(app: App, backend: Backend) {
  const part = (c: Context, people: ServerPerson[]) => {
    const size = numberQuery(c, 'size', 20)
    return page(people, numberQuery(c, 'page', 0) * size, size).map(overviewOf)
  }
  for (const path of ['searchByKeywordPagination', 'search-by-keyword']) {
    app.get(`/users/v1/profile/${path}`, (c) =>
      data(c, part(c, findPeople(backend.state.people, c.req.query('keyword')))),
    )
  }

  app.get('/users/v1/user/search', (c) => {
    const { textSearch, groupId } = c.req.query()
    const group = backend.state.groups.get(groupId ?? '')
    const people = backend.state.people.filter(
      // The only member of a wall is its owner, but everyone can be mentioned there.
      (person) => !group || group.categoryId === 4 || group.members.has(person.userId),
    )
    return data(c, { users: part(c, findPeople(people, textSearch)) })
  })
}

function connectionRoutes(app: App, backend: Backend) {
  app.post('/users/v1/connect/people', async (c) => {
    const { targetUserId, status } = await bodyOf<{ targetUserId: string; status: boolean }>(c)
    const mine = backend.state.connections.get(c.get('user').userId)
    const possible = backend.state.byId.has(targetUserId ?? '') && targetUserId !== c.get('user').userId
    if (!mine || !possible) return data(c, 0)
    if (!status) mine.delete(targetUserId as string)
    else if (!mine.has(targetUserId as string)) {
      mine.add(targetUserId as string)
      tellOfConnection(backend, c.get('user'), backend.state.byId.get(targetUserId as string))
    }
    return data(c, 1)
  })

  app.get('/users/v1/connect/search-connection', (c) => {
    const { connections, people } = backend.state
    const me = c.get('user').userId
    const mine = connections.get(me)
    const found = findPeople(people, c.req.query('keyword'))
    const connecting = found.filter((person) => mine?.has(person.userId))
    const connectToYou = found.filter((person) => connections.get(person.userId)?.has(me))
    // Uses only the offset, because the page number may be a fraction.
    const part = (list: ServerPerson[]) =>
      page(list, numberQuery(c, 'offset', 0), numberQuery(c, 'limit', 20)).map((person) => ({
        ...overviewOf(person),
        isConnected: mine?.has(person.userId) ?? false,
      }))
    return data(c, {
      data: {
        totalConnecting: connecting.length,
        totalConnectToYou: connectToYou.length,
        listConnecting: part(connecting),
        listConnectToYou: part(connectToYou),
      },
    })
  })
}

const ADDRESSING: Record<string, (name: string, person: ServerPerson) => string> = {
  en: (name) => `You can simply call me ${name}`,
  vi: (name, person) => `Bạn có thể gọi mình là ${person.gender === 'FEMALE' ? 'chị' : 'anh'} ${name}`,
  zhCn: (name) => `叫我 ${name} 就好`,
  zhTw: (name) => `叫我 ${name} 就可以了`,
  th: (name) => `เรียกว่าคุณ ${name} ได้เลย`,
  id: (name, person) => `Panggil saja ${person.gender === 'FEMALE' ? 'Mbak' : 'Mas'} ${name}`,
}

export const peopleRoutes: Routes = (app, backend) => {
  const byDomain = (domain: string | undefined) => backend.state.byDomain.get(domain ?? '')

  app.get('/users/v1/profile/get-by-id/:id', (c) =>
    data(c, profileOf(backend.state, backend.state.byId.get(c.req.param('id')), c.get('user'))),
  )
  app.get('/users/v1/profile/get-by-domain/:domain', (c) =>
    data(c, profileOf(backend.state, byDomain(c.req.param('domain')), c.get('user'))),
  )
  app.get('/users/v1/profile/phone', (c) => data(c, byDomain(c.req.query('domain'))?.phone ?? ''))
  app.get('/users/v1/profile/quibo', (c) => data(c, byDomain(c.req.query('domain'))?.quibo ?? 'N/A'))

  app.get('/users/v1/profile/removeAvatar', (c) => {
    c.get('user').avatar = null
    return data(c, true)
  })
  app.get('/users/v1/profile/removeCover', (c) => {
    c.get('user').coverPhoto = null
    return data(c, true)
  })

  app.get('/users/v1/user/getUserSetting', (c) => data(c, backend.state.settings.get(c.get('user').userId)))
  app.post('/users/v1/user/putUserSetting', async (c) => {
    const setting = backend.state.settings.get(c.get('user').userId) as UserSetting
    const sent = await bodyOf<UserSetting>(c)
    for (const [key, value] of Object.entries(sent)) {
      if (key in setting && value !== null) Object.assign(setting, { [key]: value })
    }
    return data(c, setting)
  })

  app.get('/features/v1/contact/getAddressing', (c) => {
    const person = byDomain(c.req.query('domainProfile'))
    const say = ADDRESSING[c.req.query('language') ?? 'en'] ?? ADDRESSING.en
    return data(c, { addressing: person && say ? say(person.displayName.split(' ')[0] ?? '', person) : '' })
  })

  searchRoutes(app, backend)
  connectionRoutes(app, backend)
}
