import { execFileSync } from 'node:child_process'
import { mkdirSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { PICTURES, type Picture } from '../pictures'
import { openStudio } from './draw.mjs'
import { PLACES, placeShader } from './places.glsl.mjs'
import { THINGS, thingShader } from './things.glsl.mjs'

// Draws the pictures that posts show: `npx tsx local-backend/seed/make-media/make-pictures.ts [name …]`.
const OUT = join(__dirname, '../media/posts')
const wanted = process.argv.slice(2)
mkdirSync(OUT, { recursive: true })

/** Ray tracing is slow, so still lifes are drawn smaller, denoised and then enlarged. */
const DRAWN = 0.75
const SMOOTH = 'nlmeans=s=3.4:p=5:r=9,'

/** Saves a large and a small version of a picture. */
function savePicture(png: Buffer, name: string, width: number, filter = '') {
  const source = join(tmpdir(), `${name}.png`)
  writeFileSync(source, png)
  for (const [suffix, wide] of [
    ['', width],
    ['-small', 600],
  ]) {
    const target = join(OUT, `${name}${suffix}.webp`)
    const scaled = `${filter}scale=${wide}:-2:flags=lanczos`
    execFileSync('ffmpeg', ['-v', 'error', '-y', '-i', source, '-vf', scaled, '-quality', '80', target])
  }
}

async function run() {
  const studio = await openStudio()
  for (const name of Object.keys(PICTURES) as Picture[]) {
    if (wanted.length && !wanted.includes(name)) continue
    const { size } = PICTURES[name]
    const small = size.map((length) => Math.round(length * DRAWN)) as [number, number]
    if (name in THINGS) savePicture(await studio.shader(thingShader(name), small), name, size[0], SMOOTH)
    else if (name in PLACES) savePicture(await studio.shader(placeShader(name), size), name, size[0])
    else continue
    console.log(name)
  }
  await studio.close()
}

run()
