import { withLocalBackend } from '@/foundation/testing/localBackend'
import { EventApi } from '../api/EventApi'
import { EventServices } from './EventServices'

const backend = withLocalBackend()
beforeEach(() => backend.signIn('linh.nguyen'))

const today = () => EventServices.getPersonalEventList({ date: new Date() })
const isDay = ({ content }: { content: object }) => JSON.stringify(content).includes('Colourful socks')

test('a group event can be answered, and a declined one leaves the calendar', async () => {
  const { id: icalUId, groupId } = (await today()).find(isDay)!
  const event = (await EventServices.getGroupEventDetail(icalUId, groupId!))!
  expect(event).toMatchObject({
    icalUId,
    defaultLanguages: ['en', 'vi', 'zh_cn', 'th', 'zh_tw', 'id'],
    otherLanguages: [],
  })
  expect(event.content.id?.bodyPreview).not.toContain('originalsrc')

  const statusOf = async () =>
    (await EventServices.getGroupEventDetail(event.id, groupId!))?.attendees.find(
      ({ domain }) => domain === 'linh.nguyen',
    )?.status
  const { startEvent, endEvent } = event
  const answer = { eventId: event.id, icalUId, startEvent, endEvent }
  await EventServices.actionGroupEvent({ ...answer, actionType: 'maybe' })
  expect(await statusOf()).toBe('tentativelyAccepted')
  await EventServices.actionGroupEvent({ ...answer, actionType: 'decline' })
  expect(await statusOf()).toBe('declined')
  expect((await today()).some(isDay)).toBe(false)
  await EventServices.joinGroupEvent(event.id)
  expect(await statusOf()).toBe('accepted')
})

test('the events of a day are sorted by time, whatever the order of the response', async () => {
  const starts = (await today()).map(({ startEvent }) => Date.parse(startEvent!))
  expect(new Set(starts).size).toBeGreaterThan(1)
  expect(starts).toEqual([...starts].sort((one, other) => one - other))
})

test('a personal event has texts in one language, and more people can be invited to it', async () => {
  const days = [0, 1, 2, 3, 4].map((days) => new Date(Date.now() + days * 86_400_000))
  const events = (await Promise.all(days.map((date) => EventServices.getPersonalEventList({ date })))).flat()
  const details = await Promise.all(
    events.filter(({ groupId }) => !groupId).map(({ id }) => EventServices.getPersonalEventDetail(id)),
  )
  // The seeded events depend on the day of the week, so find one to which grace.tan is not invited yet.
  const { id: eventId } = details.find((event) => !JSON.stringify(event).includes('grace.tan'))!
  const inviteData = { comment: '', listDomains: ['grace.tan'], listExternalEmails: ['guest@other.example'] }
  expect(await EventServices.sendPersonalEventInvite({ eventId, inviteData })).toBe(true)
  const event = (await EventServices.getPersonalEventDetail(eventId))!
  expect(event).toMatchObject({ type: 'PERSONAL', defaultLanguages: ['vi'] })
  expect(event.otherLanguages).toEqual(['en', 'th', 'zh_cn', 'zh_tw', 'id'])
  expect(event.attendees.map(({ domain }) => domain)).toEqual(
    expect.arrayContaining(['grace.tan', 'guest@other.example']),
  )
})

test.each([
  ['no places', null, []],
  [
    'a place without a name',
    [null, { displayName: null }, { displayName: 'Hall' }],
    [{ displayName: 'Hall' }],
  ],
])('an event with %s can still be loaded', async (_, locations, expected) => {
  const data = { event: { id: 'pe1', locations }, profileAttendees: [], listStatus: [] }
  jest.spyOn(EventApi, 'getPersonalEventDetail').mockResolvedValueOnce({ data } as never)
  expect(await EventServices.getPersonalEventDetail('pe1')).toMatchObject({ id: 'pe1', locations: expected })
})

test('an event id with slashes and dots cannot change the path of the request', async () => {
  const leave = '../../social/group/leave-group?groupId=g201'
  expect(await EventServices.getPersonalEventDetail(leave)).toBeUndefined()
  expect(await EventServices.getGroupEventDetail('..', 'g201')).toBeUndefined()
  const asked = await backend.requests('/features')
  expect(asked.map(({ path }) => path)).toEqual([`/features/v1/event/detail/${encodeURIComponent(leave)}`])
})

test('failed requests reject for answers and attachments, and give no event and empty lists', async () => {
  const answer = { eventId: 'pe5001', actionType: 'accept' } as const
  await backend.fail({ path: '/', kind: 'record' })
  await expect(EventServices.actionPersonalEvent(answer)).rejects.toThrow('action failed')
  await expect(EventServices.getAttachment({ eventId: 'pe5001' })).rejects.toThrow(
    'Attachment list not found',
  )
  expect(await EventServices.getPersonalEventDetail('pe5001')).toBeUndefined()
  expect(await today()).toEqual([])
  expect(await EventServices.getTodayEventQuantity()).toEqual({ coporate: 0, personal: 0 })
})
