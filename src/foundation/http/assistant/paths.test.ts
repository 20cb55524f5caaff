import { at, inPathEach } from './paths'

test('ids and paths from links cannot change the endpoint of a request', () => {
  expect(at('agent', '../../users/v1/removeAvatar?', 'basic-info')).toBe(
    '/ai-chatbot/v2/api/agent/..%2F..%2Fusers%2Fv1%2FremoveAvatar%3F/basic-info',
  )
  for (const id of ['', '.', '..', undefined as unknown as string]) expect(() => at('projects', id)).toThrow()
  // A link may be encoded already. Nothing is encoded twice.
  expect(inPathEach('abc/my%20page.html')).toBe('abc/my%20page.html')
  expect(inPathEach('abc/my page.html')).toBe('abc/my%20page.html')
  for (const path of ['a/../b', 'a/%2e%2e/b', 'a//b']) expect(() => inPathEach(path)).toThrow()
})
