import { EventHelper } from './EventHelper'

const invited = (...addresses: string[]) =>
  addresses.map((address) => ({ emailAddress: { address }, status: { response: 'accepted' } }))
const person = (domain: string) => ({ userId: `id-${domain}`, domain, displayName: domain.toUpperCase() })

test.each([
  // "an" is contained in the other account names but must not match them.
  [
    'a host whose name is part of others',
    { profileHosts: [person('an')] },
    ['hannah@c.example', 'mai.tran@c.example'],
  ],
  ['the organizer by address', { organizer: 'Mai.Tran@c.example' }, ['an@c.example', 'hannah@c.example']],
  [
    'the organizer of a personal event',
    { event: { organizer: 'an' } },
    ['hannah@c.example', 'mai.tran@c.example'],
  ],
  [
    'nobody',
    { profileHosts: [null, { ...person(''), domain: '' }], organizer: '' },
    ['an@c.example', 'hannah@c.example', 'mai.tran@c.example'],
  ],
])('formatAttendees leaves out %s', (_, answer, left) => {
  const listStatus = invited('an@c.example', 'hannah@c.example', 'mai.tran@c.example')
  const attendees = EventHelper.formatAttendees({ listStatus, ...answer } as never)
  expect(attendees.map(({ userId }) => userId)).toEqual(left)
})

test('an answer is matched only to the profile with exactly the same account name', () => {
  const attendees = EventHelper.formatAttendees({
    listStatus: invited('mai.tran2@c.example', 'MAI.TRAN@c.example', 'guest@other.example'),
    profileAttendees: [null, person('mai.tran'), person('mai.tran2')],
  })
  expect(attendees.map(({ domain, displayName }) => [domain, displayName])).toEqual([
    ['mai.tran2', 'MAI.TRAN2'],
    ['mai.tran', 'MAI.TRAN'],
    ['guest@other.example', 'guest@other.example'],
  ])
})

test('without hosts the organizer is the host', () => {
  expect(EventHelper.formatHosts({ organizer: 'an@c.example', profileHosts: [] })).toEqual([
    { userId: '', title: '', displayName: 'an@c.example', domain: 'an@c.example', status: 'none' },
  ])
  expect(EventHelper.formatHosts({ profileHosts: [null, person('an')] })).toMatchObject([{ domain: 'an' }])
})

test('only rooms with a map are listed, with directions in every language', () => {
  const rooms = EventHelper.formatListLocation({
    kalderLocation: [
      {
        displayName: 'Garden',
        urlMap: 'http://files.example/maps/3.svg',
        descrMeeting: 'Rẽ trái',
        En: 'Left',
      },
      { displayName: 'Lounge', urlMap: 'http://files.example/plan.svg' },
      { displayName: 'Yard' },
    ],
  })
  expect(rooms).toMatchObject([{ displayName: 'Garden', desc: { en: 'Left', vi: 'Rẽ trái', id: 'Rẽ trái' } }])
})

test.each([
  ['Agenda.pdf [EN]', 'Agenda.pdf', 'en'],
  ['Agenda.pdf [zhCn]', 'Agenda.pdf', 'zh_cn'],
  ['Agenda.pdf [zhTw]', 'Agenda.pdf', 'zh_tw'],
  ['Plan [en] final.pdf', 'Plan [en] final.pdf', undefined],
  ['Agenda.pdf', 'Agenda.pdf', undefined],
])('the file %s is called %s, for readers of %s', (name, fileName, lang) => {
  const file = EventHelper.formatAttachment({ id: '1', name, sourceUrl: 'https://files.example/1' })
  expect(file).toEqual({ id: '1', url: 'https://files.example/1', fileSize: '0', fileName, lang })
})

test('a language without a title does not count as a language of the event, unless there is no title at all', () => {
  const vi = { subject: 'Họp toàn công ty', cover: 'https://files.example/1.webp' }
  const th = { ...vi, subject: '', bodyPreview: '<p></p>' }
  const languagesOf = (event: object) => Object.keys(EventHelper.formatMultilangEventContent(event))
  expect(languagesOf({ vi, th })).toEqual(['vi'])
  expect(languagesOf({ th })).toEqual(['th'])
})
