// Draws screens and sheets as phones lay them out, without a phone, into .cache/phone-pictures. Run it after
// check-bundles.mjs: `node --import tsx scripts/phone-pictures.mjs [--android] [name …]`. The names stand in
// phones/screens.ts and phones/sheets.ts; without any, it draws all. Web pages, Lottie animations and the camera
// stay empty, because native code draws them.
import { mkdirSync, writeFileSync } from 'node:fs'
import { resolve } from 'node:path'
import { setTimeout } from 'node:timers/promises'
import { parseArgs } from 'node:util'
import { chromium } from '@playwright/test'
import { createServer } from '../local-backend/server.ts'
import { findChromium } from './find-chromium.mjs'
import { BUNDLES, needBundles, SCREEN, startApp } from './phones/app.mjs'
import { drawPage } from './phones/picture.mjs'
import { findRecords } from './phones/records.mjs'
import { BACKEND } from './phones/requests.mjs'
import { screens } from './phones/screens.ts'
import { sheets } from './phones/sheets.ts'
import { enterCode, signIn } from './phones/visits.mjs'

const FOLDER = '.cache/phone-pictures'
/** Some content appears only after the screen has come to rest, because React delays it. */
const LAST_CHANGES_MS = 800

const { values, positionals } = parseArgs({
  options: { android: { type: 'boolean' } },
  allowPositionals: true,
})
needBundles()
const os = values.android ? 'android' : 'ios'
const server = await createServer({ quiet: true })
const records = await findRecords(server.url)
const openings = [
  ...Object.entries(screens(records)).flatMap(([name, all]) => all.map((params) => [name, 'open', params])),
  ...Object.entries(sheets(records)).map(([name, props]) => [name, 'openSheet', props]),
]
const names = openings.map(([name]) => name)
const sourceOf = (uri) =>
  uri.includes('/~assets/')
    ? `file://${resolve(BUNDLES)}/assets/${uri.split('/').at(-1)}`
    : uri.replace(BACKEND, server.url)

async function draw(app, page, index) {
  const [name, open, params] = openings[index]
  await app[open](name, params)
  await setTimeout(LAST_CHANGES_MS)
  const earlier = names.slice(0, index).filter((each) => each === name).length
  const file = `${FOLDER}/${os}-${name}${earlier > 0 ? `-${earlier + 1}` : ''}`
  writeFileSync(`${file}.html`, drawPage(app.drawing(), sourceOf))
  await page.goto(`file://${resolve(file)}.html`)
  await page.screenshot({ path: `${file}.png` })
  console.log(`${file}.png`)
}

try {
  const unknown = positionals.filter((name) => !names.includes(name))
  if (unknown.length > 0) throw new Error(`Neither screens.ts nor sheets.ts has ${unknown.join(', ')}`)
  const app = startApp({ os, backend: server.url })
  await signIn(app)
  await enterCode(app)
  await app.open('homeMainScreen') // the page below the sheets
  const browser = await chromium.launch({ executablePath: findChromium() })
  const page = await browser.newPage({ viewport: SCREEN })
  mkdirSync(FOLDER, { recursive: true })
  for (const [index, name] of names.entries()) {
    if (positionals.length > 0 && !positionals.includes(name)) continue
    await draw(app, page, index).catch((error) => {
      console.error(`${name}: ${error.message}`)
      process.exitCode = 1
    })
  }
  await browser.close()
  process.exit()
} catch (error) {
  console.error(error.message)
  process.exit(1)
}
