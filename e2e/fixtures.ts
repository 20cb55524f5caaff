import { test as base, expect, type Page } from '@playwright/test'
import type { Fault, LoggedRequest } from '../local-backend/control'
import { createServer } from '../local-backend/server'

type Backend = {
  url: string
  /** Resets all data to a scenario: default, empty or busy. */
  reset(scenario?: string): Promise<void>
  /** Makes requests to a path fail, wait or return a faulty response. */
  fault(fault: Fault): Promise<void>
  requests(path?: string): Promise<Pick<LoggedRequest, 'method' | 'path' | 'query' | 'body'>[]>
  /** Calls any other route under `/control`, such as `control('settings', { remoteSettings })`. */
  control(path: string, body?: object): Promise<any>
}

type Fixtures = {
  /** Signs in through the login screen, as a user would. */
  signIn(page: Page, account?: string): Promise<void>
  /** Opens the app at an address with a signed-in user, without the login screen. */
  openApp(page: Page, address?: string, account?: string): Promise<void>
}

/** Each worker has a back end of its own, fresh for every test. */
export const test = base.extend<Fixtures & { freshBackend: undefined }, { backend: Backend }>({
  backend: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of fixtures from here
    async ({}, use) => {
      const server = await createServer({ webRoot: process.env.WEB_ROOT, quiet: true })
      const call = async (path: string, init?: RequestInit) => {
        const answer = await fetch(`${server.url}/control/${path}`, {
          headers: { 'content-type': 'application/json' },
          ...init,
        })
        if (!answer.ok) throw new Error(await answer.text())
        return answer.json()
      }
      const control: Backend['control'] = (path, body = {}) =>
        call(path, { method: 'POST', body: JSON.stringify(body) })
      await use({
        url: server.url,
        control,
        reset: async (scenario) => void (await control('reset', { scenario })),
        fault: async (fault) => void (await control('fault', fault)),
        requests: (path = '') => call(`requests?path=${encodeURIComponent(path)}`),
      })
      await server.close()
    },
    { scope: 'worker' },
  ],

  // Blocks hot reload, so that a page from the development server does not reload during a test.
  context: async ({ context }, use) => {
    await context.routeWebSocket(/\/(hot|message)/, () => undefined)
    await use(context)
  },

  // Before a click, waits until the app accepts taps again. Otherwise Playwright would scroll the page to get
  // past the guard.
  page: async ({ page }, use) => {
    await page.addLocatorHandler(page.getByTestId('tap-guard'), async () => {})
    await use(page)
  },

  baseURL: ({ backend }, use) => use(backend.url),

  freshBackend: [
    async ({ backend }, use) => {
      await backend.reset()
      await use(undefined)
    },
    { auto: true },
  ],

  // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of fixtures from here
  signIn: async ({}, use) => {
    await use(async (page, account = 'linh.nguyen') => {
      const opened = page.waitForEvent('popup')
      await page.getByTestId('btn-login').click()
      await (await opened).locator(`[data-account="${account}"]`).click()
      await expect(page.getByTestId('login-screen')).toBeHidden()
    })
  },

  openApp: async ({ backend }, use) => {
    await use(async (page, address = '/', domain = 'linh.nguyen') => {
      const session = await backend.control('sign-in', { domain })
      await page.goto('/app-config.js') // has the app's origin, but does not start the app
      await page.evaluate(({ tokenId, userId, expireTime }) => {
        const entries = { '@TOKEN': tokenId, '@USERID': userId, '@TOKEN_EXPIRE_TIME': expireTime }
        for (const [key, value] of Object.entries(entries)) {
          localStorage.setItem(`default/${key}`, JSON.stringify(value))
        }
      }, session)
      // The load event would also wait for the other languages, which load after the first screen.
      await page.goto(address, { waitUntil: 'domcontentloaded' })
    })
  },
})

/** Sends a push message as soon as the app receives them, and taps the notification. */
export async function tapNotification(page: Page, templateId: string, objectId: string) {
  const data = { notification: { title: 'Mai' }, data: { templateId, objectId } }
  const push = async () => (await page.request.post('/platform/push/send', { data })).json()
  await expect.poll(push).toEqual({ reached: 1 })
  await page.getByTestId('system-banner').click()
}

export { expect }
