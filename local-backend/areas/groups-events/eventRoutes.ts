import type { Context } from 'hono'
import { type App, type Backend, bodyOf, data, kept, type Routes, refuse } from '../../backend'
import type { ServerPerson } from '../../seed/people'
import { calendarJson, groupEventJson, listedJson, personalEventJson } from './eventJson'
import { type Answer, type CompanyEvent, seedEvents } from './seedEvents'

const mediaOf =
  ({ mediaOrigin }: Backend) =>
  (path: string) =>
    `${mediaOrigin}/media/${path}`

export const eventsOf = kept((state, backend) => seedEvents(state, mediaOf(backend)))

const startOf = ({ start }: CompanyEvent) => Date.parse(start)
const isOver = ({ end }: CompanyEvent) => Date.parse(end) < Date.now()

const findEvent = (backend: Backend, id: string | undefined) =>
  eventsOf(backend).find(({ eventId, icalUId }) => eventId === id || icalUId === id)

/** The events to which a person is invited and which they have not declined. */
const calendarOf = (backend: Backend, { workingEmail }: ServerPerson) =>
  eventsOf(backend).filter(({ answers }) => (answers.get(workingEmail) ?? 'declined') !== 'declined')

/** The events on the day of `moment`, in the time zone of `moment`, earliest first. */
function onDayOf(events: CompanyEvent[], moment: string) {
  const [, day = '', zone = ''] = /^(\d{4}-\d\d-\d\d)(?:T[\d:.]*)?(.*)$/.exec(moment) ?? []
  // Times without a time zone are local times of the user.
  const timeOf = (text: string) =>
    Date.parse(text.length === 'YYYY-MM-DDTHH:mm:ss'.length ? `${text}${zone}` : text)
  const dayStart = timeOf(`${day}T00:00:00`)
  return events
    .filter(({ start, end }) => timeOf(start) < dayStart + 86_400_000 && timeOf(end) > dayStart)
    .sort((one, other) => timeOf(one.start) - timeOf(other.start))
}

/** JavaScript sorts keys that are numbers, so the app receives the last event first. */
const numbered = (events: CompanyEvent[]) =>
  Object.fromEntries(events.map((event, i) => [events.length - i, calendarJson(event)]))

function readingRoutes(app: App, backend: Backend) {
  const inGroup = (c: Context) =>
    eventsOf(backend).filter(({ groupId }) => groupId === c.req.param('groupId'))

  // The app shows both lists in reverse order.
  app.get('/features/v1/event/getUpcomingEventInGroup/:groupId', (c) => {
    const coming = inGroup(c).filter((event) => !isOver(event))
    return data(c, coming.sort((a, b) => startOf(b) - startOf(a)).map(listedJson))
  })
  app.get('/features/v1/event/getPastEventInGroup/:groupId', (c) => {
    const past = inGroup(c).filter(isOver)
    return data(c, past.sort((a, b) => startOf(a) - startOf(b)).map(listedJson))
  })

  app.get('/features/v1/event/calendar', (c) => {
    const day = onDayOf(calendarOf(backend, c.get('user')), c.req.query('dateFrom') ?? '')
    return data(c, numbered(day))
  })
  app.get('/features/v1/event/nextFocus', (c) => {
    const { dateFrom = '', dateTo = '' } = c.req.query()
    const between = calendarOf(backend, c.get('user')).filter(
      (event) => startOf(event) >= Date.parse(dateFrom) && startOf(event) <= Date.parse(dateTo),
    )
    return data(c, numbered(between))
  })
  app.get('/features/v1/event/countPersonalAndCorpEvent', (c) => {
    const day = onDayOf(calendarOf(backend, c.get('user')), c.req.query('dateTo') ?? '')
    const corporateEvents = day.filter(({ groupId }) => groupId).length
    return data(c, { corporateEvents, personalEvents: day.length - corporateEvents })
  })

  app.get('/features/v1/event/detailPublicGroupEvent2/:groupId/:eventId', (c) => {
    const event = findEvent(backend, c.req.param('eventId'))
    return event && event.groupId === c.req.param('groupId')
      ? data(c, groupEventJson(backend.state, event, mediaOf(backend)))
      : refuse(c, 404, 'No such event')
  })
  app.get('/features/v1/event/detail/:id', (c) => {
    const event = findEvent(backend, c.req.param('id'))
    return event && !event.groupId
      ? data(c, personalEventJson(backend.state, event, mediaOf(backend)))
      : refuse(c, 404, 'No such event')
  })
  app.get('/features/v1/event/detailAttachment/:id', (c) => {
    const files = findEvent(backend, c.req.param('id'))?.files ?? []
    return data(
      c,
      files.map((name, i) => ({
        id: `file-${i + 1}`,
        name,
        size: 48_000 + i * 1500,
        sourceUrl: mediaOf(backend)(`documents/${name.replace(/ \[\w+\]$/, '')}`),
      })),
    )
  })
}

const ANSWERS: Record<string, Answer> = {
  accept: 'accepted',
  maybe: 'tentativelyAccepted',
  decline: 'declined',
}

function answeringRoutes(app: App, backend: Backend) {
  const answer = (c: Context, id: string | undefined, status: Answer) => {
    const event = findEvent(backend, id)
    if (!event) return refuse(c, 404, 'No such event')
    if (event.isCancelled) return data(c, 'cancelled')
    event.answers.set(c.get('user').workingEmail, status)
    return data(c, 'success')
  }
  for (const [action, status] of Object.entries(ANSWERS)) {
    app.post(`/features/v1/event/${action}/:id`, (c) => answer(c, c.req.param('id'), status))
    app.post(`/features/v1/event/${action}EventGroup`, (c) => answer(c, c.req.query('icalUId'), status))
  }
  app.post('/features/v1/event/joinAndAccept/:id', (c) => answer(c, c.req.param('id'), 'accepted'))

  for (const action of ['forward', 'forwardEventGroup']) {
    app.post(`/features/v1/event/${action}/:id`, async (c) => {
      const event = findEvent(backend, c.req.param('id'))
      if (!event) return refuse(c, 404, 'No such event')
      const { listDomains = [], listExternalEmails = [] } = await bodyOf<{
        listDomains: string[]
        listExternalEmails: string[]
      }>(c)
      const colleagues = listDomains.flatMap(
        (domain) => backend.state.byDomain.get(domain)?.workingEmail ?? [],
      )
      const invited = [...colleagues, ...listExternalEmails]
      if (!invited.length) return refuse(c, 400, 'Nobody to invite')
      // Whoever has declined is asked again.
      for (const address of invited) {
        const answer = event.answers.get(address)
        if (!answer || answer === 'declined') event.answers.set(address, 'none')
      }
      return data(c, 'success')
    })
  }
}

export const eventsRoutes: Routes = (app, backend) => {
  readingRoutes(app, backend)
  answeringRoutes(app, backend)
}
