/*
 * Signs in to the running app, opens gallery designs in its artifact viewer and saves the top of
 * each as a WebP file. The session is put into localStorage before the first viewer opens. Each
 * design is then built here and handed to the viewer in place of the server's answer, so the app
 * needs no stored artifact called picture.
 */
import { execFileSync } from 'node:child_process'
import { mkdirSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium } from '@playwright/test'
import { gallery } from '../../areas/artifacts/gallery'

// Takes screenshots of the seeded artifacts in the running app:
// `npx tsx local-backend/seed/make-media/make-artifact-pictures.ts http://localhost:4000`.
const OUT = join(__dirname, '../media/artifacts')
const [url = 'http://localhost:4000'] = process.argv.slice(2)
const TYPES = { chart: 'text/html', page: 'text/html', diagram: 'image/svg+xml', app: 'jsx' }

/** Designs whose upper part shows too little for a picture. */
const PLAIN = ['breathe', 'meeting-cost', 'reaction', 'weather']

/** Which designs get a picture in which language. The others get one when they are first opened. */
const LANGS = { en: [0, 1], vi: [0, 2], zhCn: [1], th: [2], zhTw: [1], id: [2] }

async function run() {
  mkdirSync(OUT, { recursive: true })
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM })
  const page = await browser.newPage({ viewport: { width: 375, height: 812 }, deviceScaleFactor: 2 })
  // Playwright connects a routed socket to the server only if the handler asks for it, so these
  // sockets stay silent.
  await page.routeWebSocket(/\/(hot|message)/, () => undefined) // no hot reload in between
  const answer = await fetch(`${url}/control/sign-in`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ domain: 'james.okoro' }),
  })
  const { tokenId, userId, expireTime } = await answer.json()
  // localStorage belongs to an origin, so the page must be on the app's address before the session
  // is written.
  await page.goto(`${url}/app-config.js`)
  await page.evaluate(
    (session) => {
      for (const [key, value] of Object.entries(session)) {
        localStorage.setItem(`default/${key}`, JSON.stringify(value))
      }
    },
    { '@TOKEN': tokenId, '@USERID': userId, '@TOKEN_EXPIRE_TIME': expireTime },
  )
  const settings = await (await fetch(`${url}/app-config.js`)).text()
  const scripts = `${/"CHART_SCRIPT_CDN_ORIGIN": "(.+)"/.exec(settings)?.[1]}/media/scripts`
  for (const [lang, turns] of Object.entries(LANGS)) {
    for (const [index, design] of Object.values(gallery).flat().entries()) {
      // The index runs through the designs of all gallery groups together. For vi, with turns 0
      // and 2, design 4 is skipped (4 % 3 is 1) and design 5 is taken.
      if (!turns.includes(index % 3) || PLAIN.includes(design.name)) continue
      const data = { ...design.make(lang as 'en', scripts), thumbnailUrl: 'none' }
      await page.route('**/artifacts/picture/content', (route) => route.fulfill({ json: { data } }))
      await page.goto(`${url}/artifact-viewer?artifactId=picture&artifactType=${TYPES[design.kind]}&title=x`)
      const viewer = page.getByTestId('artifact-viewer')
      await viewer.waitFor()
      // The viewer's element appears before the design inside it has finished drawing, hence the
      // fixed wait, longer for apps.
      await page.waitForTimeout(design.kind === 'app' ? 3000 : 1600)
      const { y = 0 } = (await viewer.boundingBox()) ?? {}
      const source = join(tmpdir(), 'artifact.png')
      // The clip is in CSS pixels and starts where the viewer does. At scale factor 2 the file has
      // 750 by 422 pixels.
      await page.screenshot({ path: source, clip: { x: 0, y, width: 375, height: 211 } })
      const target = join(OUT, `${design.name}-${lang}.webp`)
      execFileSync('ffmpeg', ['-v', 'error', '-y', '-i', source, '-quality', '78', target])
      // Takes the handler away again, or one more would pile up on the page with each design.
      await page.unroute('**/artifacts/picture/content')
    }
    console.log(lang)
  }
  await browser.close()
}

run()
