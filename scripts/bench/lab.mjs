// Helpers for the benchmarks: serve the built app with the local back end, and open it on a simulated phone.
import { setTimeout } from 'node:timers/promises'
import { chromium } from '@playwright/test'
import { tsImport } from 'tsx/esm/api'
import { findChromium } from '../find-chromium.mjs'

const { createServer } = await tsImport('../../local-backend/server.ts', import.meta.url)

/** Serves a folder of the built app on a port of its own. */
export const serve = (webRoot) => createServer({ webRoot, quiet: true })

export const launchBrowser = () => chromium.launch({ executablePath: findChromium() })

/** Opens a page at phone size, with a processor that is `slowdown` times slower than this machine. */
export async function openPhone(browser, { slowdown = 4, ...options } = {}) {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    locale: 'en-US',
    ...options,
  })
  const page = await context.newPage()
  const devtools = await context.newCDPSession(page)
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  return { context, page, devtools }
}

/** Waits until no API request has arrived for two seconds, then returns all requests in the log. */
export async function requestsAtRest(url) {
  let requests = []
  for (let quiet = 0; quiet < 10; ) {
    await setTimeout(200)
    const known = requests.length
    requests = await (await fetch(`${url}/control/requests?api=1`)).json()
    quiet = requests.length === known ? quiet + 1 : 0
  }
  return requests
}

export const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)]
