import { createServer, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { streamAskRequest } from './exchange'

let answer: (response: ServerResponse) => void
const server = createServer((_, response) => answer(response))
const address = () => `http://localhost:${(server.address() as AddressInfo).port}`

beforeAll(() => new Promise<void>((resolve) => server.listen(0, resolve)))
afterAll(() => {
  server.closeAllConnections()
  server.close()
})

const exchange = () => {
  const onChunk = jest.fn()
  return { onChunk, ...streamAskRequest(address(), {}, { onChunk, onDone: () => undefined }) }
}

test.each<[string, typeof answer, string | undefined]>([
  ['ends well', (response) => response.end('data: {"response":"ก"}\n'), undefined],
  ['is refused', (response) => response.writeHead(401).end('data: {"response":"ก"}\n'), 'HTTP 401'],
  [
    'breaks off',
    (response) => response.write('data: {"response":"ก"}\n', () => setTimeout(() => response.destroy(), 20)),
    'Network error',
  ],
])('delivers the text of a response that %s', async (_, how, error) => {
  answer = how
  const { promise, onChunk } = exchange()
  await (error ? expect(promise).rejects.toThrow(error) : promise)
  expect(onChunk).toHaveBeenCalledWith('ก')
})

test('an aborted request resolves without an error', async () => {
  const isAsked = new Promise<void>((resolve) => {
    answer = () => resolve()
  })
  const { promise, abort } = exchange()
  await isAsked
  abort()
  await expect(promise).resolves.toBeUndefined()
})

test('withdraw cancels a request only if it has not been sent yet', async () => {
  const asked = jest.fn()
  answer = (response) => {
    asked()
    response.end('data: {"response":"ก"}\n')
  }
  const early = exchange()
  early.withdraw()
  await early.promise
  expect(asked).not.toHaveBeenCalled()

  const isAsked = new Promise<void>((resolve) => {
    answer = (response) => {
      resolve()
      setTimeout(() => response.end('data: {"response":"ก"}\n'), 20)
    }
  })
  const late = exchange()
  await isAsked
  late.withdraw()
  await late.promise
  expect(late.onChunk).toHaveBeenCalledWith('ก')
})

test('a multi-byte character split between two chunks is decoded correctly', async () => {
  const [first, rest] = [
    Buffer.from('data: {"response":"ก"}\n').subarray(0, 20),
    Buffer.from('data: {"response":"ก"}\n').subarray(20),
  ]
  answer = (response) => response.write(first, () => setTimeout(() => response.end(rest), 20))
  const { promise, onChunk } = exchange()
  await promise
  expect(onChunk).toHaveBeenCalledWith('ก')
})
