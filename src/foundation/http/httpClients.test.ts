import { createServer, type IncomingHttpHeaders, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import type { AxiosInstance } from 'axios'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { appStorage } from '@/foundation/storage/appStorage'
import { crashReporter } from '@/platform/crash'
import { createHttpMetric } from '@/platform/performance'
import { apiClient } from './apiClient'
import { body, declareApi, get, part, path, post, query, queryRecord } from './declareApi'
import { isRefused } from './isRefused'
import { networkBuilder } from './networkBuilder'

let server: Server
let origin = ''
let answer: { status?: number; body?: unknown; type?: string }
let received: { method?: string; url?: string; headers: IncomingHttpHeaders; body: string }

jest.mock('@/platform/performance', () => {
  const actual = jest.requireActual('@/platform/performance')
  return { ...actual, createHttpMetric: jest.fn(actual.createHttpMetric) }
})

const recordError = jest.spyOn(crashReporter, 'recordError').mockImplementation(() => {})
const log = jest.spyOn(crashReporter, 'log').mockImplementation(() => {})
const recorded = () => recordError.mock.calls.map(([error]) => (error as Error).message)

beforeAll(async () => {
  server = createServer((request, response) => {
    const chunks: Buffer[] = []
    request.on('data', (chunk) => chunks.push(chunk))
    request.on('end', () => {
      if (request.url === '/redirected') {
        response.writeHead(302, { location: '/login?code=secret&sso_handle=true' }).end()
        return
      }
      const { method, url, headers } = request
      received = { method, url, headers, body: Buffer.concat(chunks).toString() }
      const text = typeof answer.body === 'string' ? answer.body : JSON.stringify(answer.body)
      response
        .writeHead(answer.status ?? 200, { 'content-type': answer.type ?? 'application/json' })
        .end(text)
    })
  })
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
  for (const client of [apiClient as unknown as AxiosInstance, networkBuilder])
    client.defaults.baseURL = origin
})
afterAll(() => {
  server.closeAllConnections()
  return new Promise((resolve) => server.close(resolve))
})
beforeEach(() => {
  answer = { body: {} }
  appStorage.clearStorage()
  recordError.mockClear()
  log.mockClear()
})

test.each([
  ['a payload', 201, { data: { id: 7 } }, { id: 7 }],
  ['an error beside a payload', 200, { data: 1, error: 'x' }, 1],
  ['a null payload', 200, { data: null }, { data: null }],
  ['a false payload', 200, { data: false }, { data: false }],
  ['an empty record', 200, {}, {}],
  ['a bare list', 200, [1, 2], [1, 2]],
  ['no content', 204, undefined, ''],
])('apiClient unwraps %s', async (_, status, content, data) => {
  answer = { status, body: content }
  await expect(apiClient.get('/x')).resolves.toEqual({ data, status: 200, statusText: 'Success' })
})

test('apiClient rejects an error envelope by default, networkBuilder resolves with it', async () => {
  answer.body = { error: { code: 5 } }
  await expect(apiClient.get('/tasks/12')).rejects.toThrow('{"code":5}')
  expect(recorded()).toEqual(['{"code":5} --- /tasks'])

  const whole = await apiClient.get('/tasks', { autoHandleDataField: false })
  expect(whole.data).toEqual(answer.body)
  expect((await networkBuilder.get('/tasks')).data).toEqual(answer.body)
  expect(recorded()).toHaveLength(1)
})

test.each([
  ['an error in place of the payload', true, { body: { error: 'old' } }],
  ['status 400', true, { status: 400 }],
  ['status 502', false, { status: 502 }],
  ['an empty body', false, { body: '' }],
  ['a body that is not JSON', false, { body: '<p>' }],
])('isRefused after a response with %s: %s', async (_, isRejected, response) => {
  answer = response
  await expect(apiClient.post('/x').catch(isRefused)).resolves.toBe(isRejected)
})

test('apiClient rejects an HTML page, with the code SSO after a redirect to the sign-in page', async () => {
  answer = { body: '<a href="https://id.test/in?ticket=secret">"token": "secret"</a>', type: 'text/html' }
  await expect(apiClient.get('/page/')).rejects.toMatchObject({ message: '' })
  expect(recorded()[0]).toMatch(`${origin}/page/ --- /page  --- Invalid response data: <a href=`)
  const whole = { autoHandleDataField: false }
  await expect(apiClient.get('/page', whole)).rejects.toMatchObject({ message: '' })
  const file = await apiClient.get('/page', { ...whole, responseType: 'text' })
  expect(file.data).toBe(answer.body)

  await expect(apiClient.get('/redirected', { isAutoTrackingError: false })).rejects.toMatchObject({
    message: 'SSO Authentication required',
    code: 'SSO',
  })
  expect(recorded()).toHaveLength(1)
  expect(log).toHaveBeenLastCalledWith(`sso-handler - ${origin}/login?sso_handle=true`)
  expect(JSON.stringify([recorded(), log.mock.calls])).not.toContain('secret')
})

test('crash reports and metrics never contain the token of a project invitation', async () => {
  const measured = jest.mocked(createHttpMetric).mock.calls
  measured.length = 0
  const path = '/ai-chatbot/v2/api/projects/invite/secret'
  for (const refusal of [{ status: 404 }, { body: '<p>', type: 'text/html' }, { body: { error: 'old' } }]) {
    answer = refusal
    await expect(apiClient.post(path)).rejects.toBeDefined()
  }
  expect(recorded()).toHaveLength(3)
  expect(measured).toHaveLength(3)
  expect(JSON.stringify([recorded(), log.mock.calls, measured])).not.toContain('secret')
})

test('a 401 emits serverUnAuthorized, and failed requests reject with their response', async () => {
  const expired = jest.fn()
  const subscription = MyEventEmitter.addListener('serverUnAuthorized', expired)
  answer = { status: 401, body: { accessToken: 'secret', reason: 'old' } }
  for (const client of [apiClient as unknown as AxiosInstance, networkBuilder]) {
    await expect(client.get('/me/1')).rejects.toMatchObject({ response: { status: 401, data: answer.body } })
  }
  expect(expired.mock.calls).toEqual([[undefined], [undefined]])
  expect(recorded()).toEqual(Array(2).fill('/me --- Request failed with status code 401'))
  expect(log).toHaveBeenCalledWith('{"accessToken":"","reason":"old"}')

  answer.status = 500
  await expect(apiClient.get('/me', { isAutoTrackingError: false })).rejects.toThrow('500')
  expect(recorded()).toHaveLength(2)
  expect(expired).toHaveBeenCalledTimes(2)
  subscription.remove()
})

test('every request sends the stored token, except for the first sign-in request', async () => {
  const bearerOf = async (url: string) => {
    await apiClient.post(url, {})
    return received.headers.authorization
  }
  expect(await bearerOf('/x')).toBeUndefined()
  appStorage.saveAuthKey('@TOKEN', 'abc')
  expect(await bearerOf('/x')).toBe('Bearer abc')
  expect(await bearerOf('/auth/passport/login-by-office')).toBeUndefined()
  expect(await bearerOf('/auth/passport/login-by-office-with-access-token')).toBe('Bearer abc')
  expect(received.headers).toMatchObject({ os: 'android', 'content-type': 'application/json' })
})

test('a 401 for a request of an earlier session does not emit serverUnAuthorized', async () => {
  const expired = jest.fn()
  const subscription = MyEventEmitter.addListener('serverUnAuthorized', expired)
  answer.status = 401
  for (const tokenMeanwhile of ['new', 'old']) {
    appStorage.saveAuthKey('@TOKEN', 'old')
    const call = networkBuilder.get('/slow', {
      validateStatus: (status) => {
        appStorage.saveAuthKey('@TOKEN', tokenMeanwhile)
        return status === 200
      },
    })
    await expect(call).rejects.toMatchObject({ response: { status: 401 } })
    expect(expired).toHaveBeenCalledTimes(tokenMeanwhile === 'old' ? 1 : 0)
  }
  subscription.remove()
})

test('absolute URLs and ids from callers cannot change the endpoint of a request', async () => {
  await apiClient.get('https://elsewhere.test/x')
  expect(received.url).toBe('/https://elsewhere.test/x')

  const Api = declareApi('/users/v1', { byId: get('profile/:id', path('id')) })
  for (const id of ['', '.', '..', undefined as unknown as string]) {
    await expect(Api.byId(id)).rejects.toThrow('cannot stand in a path')
  }
  await Api.byId('../..?a#b')
  expect(received.url).toBe('/users/v1/profile/..%2F..%3Fa%23b')
})

test('declareApi puts each argument into the path, query, body or form', async () => {
  const Api = declareApi('/features/v1', {
    list: get(
      '/bu/list',
      queryRecord(({ page, size }: { page: number; size: number }) => ({ offset: page * size })),
      query('word'),
    ).withQuery({ isMobile: 1 }),
    byId: get('profile/:id/x', path('id')).returns<{ data: string }>(),
    save: post(
      'save',
      body((name: string) => ({ name })),
    ),
    picture: post('picture', part('images'), part<string>('type')),
  })
  answer.body = { data: 'found' }
  expect((await Api.byId('a/b')).data.data).toBe('found')
  expect(received.url).toBe('/features/v1/profile/a%2Fb/x')
  await Api.list({ page: 2, size: 10 })
  expect(received.url).toBe('/features/v1/bu/list?isMobile=1&offset=20')
  await Api.save('An')
  expect(received).toMatchObject({ method: 'POST', body: '{"name":"An"}' })

  await Api.picture({ uri: 'data:text/plain;base64,aGVsbG8=', name: 'a.png', type: 'image/png' }, 'Avatar')
  expect(received.headers['content-type']).toMatch(/^multipart\/form-data; boundary=/)
  expect(received.body).toMatch(/name="images"; filename="a.png"\r\nContent-Type: image\/png\r\n\r\nhello/)
  expect(received.body).toMatch(/name="type"\r\n\r\nAvatar/)
})
