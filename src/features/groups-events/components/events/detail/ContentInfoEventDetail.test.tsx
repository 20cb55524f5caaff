import { QueryClientProvider } from '@tanstack/react-query'
import { render, screen } from '@testing-library/react-native'
import { queryClient } from '@/foundation/query/queryClient'
import type { EventDetail } from '../../../model/EventDetail'
import { ContentInfoEventDetail } from './ContentInfoEventDetail'

jest.mock('@/platform/build-constants', () => ({ buildConstants: { COMPANY_MAIL_DOMAIN: 'c.example' } }))
let mockSelf = ''
jest.mock('@/foundation/state/useStores', () => ({
  useStores: () => ({ userStore: { selfDomain: mockSelf } }),
}))

test.each([
  ['organizer', 'Invite'],
  ['host', 'Invite'],
  ['guest', 'Accepted'],
])('an event with another host than its organizer offers the %s "%s"', (self, label) => {
  mockSelf = self
  const event = {
    organizer: 'organizer@c.example',
    hosts: [{ domain: 'host' }],
    attendees: [{ domain: 'guest', status: 'accepted' }],
    endEvent: new Date(Date.now() + 60_000).toISOString(),
  } as EventDetail
  render(
    <QueryClientProvider client={queryClient}>
      <ContentInfoEventDetail event={event} content={{}} eventId="e1" groupId="g1" />
    </QueryClientProvider>,
  )
  expect(screen.getByTestId('event-answer')).toHaveTextContent(label)
})
