import { createHash } from 'node:crypto'
import { createServer } from './server'

type Server = Awaited<ReturnType<typeof createServer>>

let server: Server
let token: string

const call = async (method: string, path: string, body?: unknown, bearer = token) => {
  const answer = await fetch(server.url + path, {
    method,
    headers: { 'content-type': 'application/json', ...(bearer ? { authorization: `Bearer ${bearer}` } : {}) },
    body: body === undefined ? undefined : JSON.stringify(body),
  })
  const text = await answer.text()
  return {
    status: answer.status,
    url: answer.url,
    body: text.startsWith('{') || text.startsWith('[') ? JSON.parse(text) : text,
  }
}
const signIn = async (domain: string, life?: number) =>
  (await call('POST', '/control/sign-in', { domain, life }, '')).body.tokenId as string

beforeAll(async () => {
  server = await createServer({ quiet: true })
})
afterAll(() => server.close())
beforeEach(async () => {
  await call('POST', '/control/reset', {}, '')
  token = await signIn('linh.nguyen')
})

describe('signing in', () => {
  const mine = '/users/v1/user/getUserSetting'

  it('adds the access token to the return URL, and exchanges it only once', async () => {
    const choice = `${server.url}/platform/identity/choose?account=mai.tran&redirect=/signed-in`
    const redirect = (await fetch(choice, { redirect: 'manual' })).headers.get('location') ?? ''
    const accessToken = new URLSearchParams(new URL(redirect).hash.slice(1)).get('access_token')
    const exchange = () =>
      call('POST', '/auth/passport/login-by-office-with-access-token', { accessToken }, '')

    const { tokenId, tokenItem } = (await exchange()).body.data
    expect(Date.parse(tokenItem.expireTime)).toBeGreaterThan(Date.now())
    const profile = await call('GET', `/users/v1/profile/get-by-id/${tokenItem.userId}`, undefined, tokenId)
    expect(profile.body.data.domain).toBe('mai.tran')
    expect((await exchange()).status).toBe(401)
  })

  it('signs a phone in with a code that only its own app can exchange', async () => {
    const identity = `${server.url}/platform/identity`
    const redirect = 'org.example.app://auth'
    const verifier = 'a-secret-of-the-app'
    const choose = async (address: string) => {
      const query = new URLSearchParams({
        account: 'mai.tran',
        redirect_uri: address,
        state: 's',
        code_challenge: createHash('sha256').update(verifier).digest('base64url'),
      })
      return fetch(`${identity}/choose?${query}`, { redirect: 'manual' })
    }
    const exchange = async (code_verifier: string) => {
      const answer = new URL((await choose(redirect)).headers.get('location') ?? '')
      expect(answer.searchParams.get('state')).toBe('s')
      const body = new URLSearchParams({
        code: answer.searchParams.get('code') ?? '',
        redirect_uri: redirect,
        code_verifier,
      })
      return (await fetch(`${identity}/token`, { method: 'POST', body })).json()
    }
    expect((await choose('https://elsewhere.example/')).status).toBe(400)
    expect(await exchange('guessed')).toEqual({ error: 'invalid_grant' })
    const { access_token: accessToken } = (await exchange(verifier)) as { access_token: string }
    const signIn = await call('POST', '/auth/passport/login-by-office-with-access-token', { accessToken }, '')
    expect(signIn.status).toBe(200)
  })

  it('rejects return URLs of other sites', async () => {
    const choice = `${server.url}/platform/identity/choose?account=mai.tran&redirect=https://elsewhere.example/`
    expect((await fetch(choice, { redirect: 'manual' })).status).toBe(400)
  })

  it('rejects requests with a missing, unknown or expired token', async () => {
    const expired = await signIn('linh.nguyen', -1)
    const statuses = ['', 'made-up', expired, token].map(
      async (each) => (await call('GET', mine, undefined, each)).status,
    )
    expect(await Promise.all(statuses)).toEqual([401, 401, 401, 200])
  })
})

describe('faults', () => {
  const path = '/users/v1/user/getUserSetting'

  it.each([
    [500, 500, { error: expect.anything() }],
    [401, 401, { error: expect.anything() }],
    [204, 204, ''],
    ['error200', 200, { error: expect.anything() }],
    ['list', 200, []],
    ['record', 200, { data: expect.any(Object) }],
  ])('sends the response of the fault %s, once', async (kind, status, body) => {
    await call('POST', '/control/fault', { path: '/users/v1/*/getUserSetting', kind, times: 1 })
    expect(await call('GET', path)).toMatchObject({ status, body })
    expect((await call('GET', path)).body.data.theme).toBe('light')
  })

  it('redirects a request to the single sign-on page', async () => {
    await call('POST', '/control/fault', { path, kind: 'sso' })
    const answer = await call('GET', path)
    expect(answer.url).toContain('sso_handle=true')
    expect(answer.body).toContain('<!DOCTYPE html>')
  })

  it('applies a fault only to its own method, and logs the request', async () => {
    await call('DELETE', '/control/requests')
    await call('POST', '/control/fault', { path, method: 'POST', kind: 500 })
    await call('GET', path)
    const log = (await call('GET', '/control/requests?api=1')).body
    expect(log).toMatchObject([{ method: 'GET', path, status: 200 }])
  })
})

it('accepts no control call from another website', async () => {
  const reset = (origin: string) =>
    fetch(`${server.url}/control/reset`, { method: 'POST', headers: { origin } }).then(({ status }) => status)
  expect(await Promise.all(['http://elsewhere.example', 'null', server.url].map(reset))).toEqual([
    403, 403, 200,
  ])
})

describe('the feed', () => {
  const page = async (offset: number, limit: number) =>
    (await call('GET', `/features/v2/social/feed/list-user-home?offset=${offset}&limit=${limit}`)).body.data

  it('pages through at least 500 different posts in all languages, each with its people and group', async () => {
    const languages = new Set<string>()
    const ids = new Set<string>()
    let answer = await page(0, 100)
    for (let offset = 100; answer.feedIds.length; offset += 100) {
      for (const id of answer.feedIds) {
        const post = answer.feeds[id]
        ids.add(id)
        for (const [lang, block] of Object.entries<{ message: string }>(post.multiLanguageData)) {
          languages.add(lang)
          expect(block.message).not.toMatch(/undefined|\{(city|n|name|day)\}/)
        }
        expect(answer.users[post.fromUserId]?.displayName).toBeTruthy()
        expect(answer.groups[post.privacyGroupId]?.name).toBeTruthy()
      }
      answer = await page(offset, 100)
    }
    expect(answer.feeds).toEqual({})
    expect(ids.size).toBeGreaterThanOrEqual(500)
    expect([...languages].sort()).toEqual(['en', 'id', 'th', 'vi', 'zhCn', 'zhTw'])
  })

  it('counts a person’s reaction once, whatever they change it to', async () => {
    const id = (await page(1, 1)).feedIds[0]
    const react = (icon: string) =>
      call('POST', `/features/v2/social/like/react?feedId=${id}&reactIcon=${icon}`)
    const detail = async () => (await call('GET', `/features/v2/social/feed/detail/${id}`)).body.data.feed
    await react('remove')
    const before = (await detail()).totalReaction.all ?? 0
    await react('like')
    await react('wow')
    expect(await detail()).toMatchObject({ userReacted: 'wow', totalReaction: { all: before + 1 } })
    await react('remove')
    expect((await detail()).totalReaction.all ?? 0).toBe(before)
  })

  it('takes a new post with a mention, shows it first, and lets nobody else delete it', async () => {
    const body = { multiLanguageData: { en: { message: 'Hello {{u1001}}' } }, privacyGroupId: 'g201' }
    const { feed } = (await call('POST', '/features/v2/social/feed/post', body)).body.data
    expect(feed.mentionData.u1001.domain).toBe('mai.tran')
    expect((await page(0, 1)).feedIds).toEqual([feed.feedId])
    const path = `/features/v1/social/feed/delete/${feed.feedId}`
    expect((await call('DELETE', path, undefined, await signIn('james.okoro'))).status).toBe(403)
    expect((await call('DELETE', path)).status).toBe(200)
    expect((await page(0, 1)).feedIds).not.toEqual([feed.feedId])
  })

  it('translates the demo texts and keeps hashtag markers', async () => {
    const translate = async (text: string, to: string) =>
      (await call('POST', '/features/v1/common/translate', { text, to })).body.data[0].text
    expect(await translate('Count me in!\n@__@ unknown words', 'zh_tw')).toBe(
      '算我一個！\n@__@ unknown words',
    )
    expect(await translate('{{u1001}} 🎉 @__@', 'vi')).toBe('{{u1001}} 🎉 @__@')
    const { introductionV2 } = (await call('GET', '/users/v1/profile/get-by-domain/aisyah.putri')).body.data
    expect(await translate(introductionV2.multiLanguageData.id.description, 'en')).toContain(
      'To me, teamwork',
    )
  })
})

it('stores uploads and serves byte ranges of them', async () => {
  const form = new FormData()
  form.append('files', new File(['0123456789'], 'b%C3%A1o%20c%C3%A1o.txt'))
  const sent = { method: 'POST', headers: { authorization: `Bearer ${token}` }, body: form }
  const [address] = (await (await fetch(`${server.url}/features/v1/upload/upload-files`, sent)).json()).data
  expect(address).toContain(encodeURIComponent('báo cáo.txt'))
  const part = await fetch(server.url + new URL(address).pathname, { headers: { range: 'bytes=2-4' } })
  expect([part.status, part.headers.get('content-range'), await part.text()]).toEqual([
    206,
    'bytes 2-4/10',
    '234',
  ])
})

it('serves media at a host of their own, which redirects pages to the app and accepts calls by scripts', async () => {
  const { avatar } = (await call('GET', '/users/v1/profile/get-by-domain/mai.tran')).body.data
  const at = (address: string) =>
    fetch(new URL(address, avatar), { headers: { authorization: `Bearer ${token}` }, redirect: 'manual' })
  expect((await at(avatar)).headers.get('content-type')).toBe('image/webp')
  expect((await at('/feed-detail?id=12')).headers.get('location')).toBe(`${server.url}/feed-detail?id=12`)
  expect((await at('/users/v1/user/getUserSetting')).status).toBe(200)
})
