// Renders the drawings of pictures.mjs and reactions.mjs into src/assets/images, in Chromium.
// Run `node scripts/assets/images.mjs [name …]` after a change of the drawings and commit what it writes.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { chromium } from '@playwright/test'
import UPNG from 'upng-js'
import { findChromium } from '../find-chromium.mjs'
import { pictures } from './pictures.mjs'
import { reactions } from './reactions.mjs'

const FRAME = 96
const COLORS = { strip: 64, still: 256 }

const root = new URL('../../', import.meta.url)
const folder = new URL('src/assets/images/', root)
const wanted = process.argv.slice(2)
/**
 * Takes a [name, picture] entry of Object.entries. Without names on the command line, everything
 * is rendered.
 */
const isWanted = ([name]) => wanted.length === 0 || wanted.includes(name)

const browser = await chromium.launch({ executablePath: findChromium() })

async function render(svg, width, height, scale, type = 'png') {
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale })
  // Answers the page's requests from here, so no server is needed; it must be set up before goto.
  // The root path gets the drawing, and other paths are read from public/, such as /fonts.css.
  await page.route('http://pictures.test/**', (route) => {
    const { pathname } = new URL(route.request().url())
    if (pathname !== '/') return route.fulfill({ body: readFileSync(new URL(`public${pathname}`, root)) })
    const head =
      '<!doctype html><meta charset="utf-8"><link rel="stylesheet" href="/fonts.css"><style>body{margin:0}svg{display:block}</style>'
    return route.fulfill({ contentType: 'text/html', body: head + svg })
  })
  await page.goto('http://pictures.test/')
  // Without this wait, the screenshot could show text in a fallback font.
  await page.evaluate(() => document.fonts.ready)
  // Only PNG keeps a transparent background, as JPEG has no alpha channel.
  const shot = await page.screenshot({
    type,
    omitBackground: type === 'png',
    ...(type === 'jpeg' && { quality: 82 }),
  })
  await page.close()
  return shot
}

/**
 * Lossy: UPNG reduces the image to a palette of at most this many colors. It encodes from RGBA
 * frames, hence the conversion first.
 */
function withFewerColors(png, colors) {
  const image = UPNG.decode(png)
  return Buffer.from(UPNG.encode(UPNG.toRGBA8(image), image.width, image.height, colors))
}

const svg = (width, height, body) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none">${body}</svg>`

mkdirSync(folder, { recursive: true })

for (const [name, { width, height, scale, body, type }] of Object.entries(pictures).filter(isWanted)) {
  const shot = await render(svg(width, height, body), width, height, scale, type)
  // A picture with a type is written as rendered; without one it becomes a PNG with fewer colors.
  writeFileSync(
    new URL(`${name}.${type ?? 'png'}`, folder),
    type ? shot : withFewerColors(shot, COLORS.still),
  )
}

for (const [name, { frames, draw }] of Object.entries(reactions).filter(isWanted)) {
  // Stacks the frames from top to bottom. With 4 frames, draw gets 0, 0.25, 0.5 and 0.75 at y 0,
  // 96, 192 and 288, in a strip of 96 × 384. It never gets 1, so a loop doesn't show its start
  // twice.
  const cells = Array.from(
    { length: frames },
    (_, index) =>
      `<svg y="${index * FRAME}" width="${FRAME}" height="${FRAME}" viewBox="0 0 32 32">${draw(index / frames)}</svg>`,
  )
  const shot = await render(svg(FRAME, FRAME * frames, cells.join('')), FRAME, FRAME * frames, 1)
  writeFileSync(new URL(`${name}.png`, folder), withFewerColors(shot, COLORS.strip))
}

// An open browser would keep the script from exiting.
await browser.close()
