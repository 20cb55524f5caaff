/*
 * Draws the seed media that need more than one still shader picture, and writes them to folders
 * below media. Each entry of PARTS makes one kind; run opens a single studio and passes it to them
 * one after the other. Pictures come from the studio as PNG buffers, wait in a scratch folder and
 * are turned by ffmpeg into WebP, MP4 or GIF files. The covers are cut from files in media/posts,
 * so those must exist before that part runs.
 */
import { execFileSync } from 'node:child_process'
import { copyFileSync, mkdirSync, mkdtempSync, readFileSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { GIFS } from '../gifs'
import { seedPeople } from '../people'
import { VIDEOS } from '../pictures'
import { seedSkills } from '../skills'
import { writeDocuments } from './documents'
import { openStudio } from './draw.mjs'
import { writeAgentIcons, writeExpenseIcons } from './icons'
import { placeShader } from './places.glsl.mjs'
import { drawPortrait } from './portrait'
import { thingShader } from './things.glsl.mjs'

// Draws portraits, covers, icons, videos and documents:
// `npx tsx local-backend/seed/make-media/make-rest.ts [part …]`.
const MEDIA = join(__dirname, '../media')
const PACKAGES = join(__dirname, '../../../node_modules')
/**
 * A new folder for each run, so that frames of an earlier run cannot slip into the numbered
 * sequences that ffmpeg reads.
 */
const scratch = mkdtempSync(join(tmpdir(), 'media-'))
/**
 * Built once and shared, so the team pictures show the same faces as the portraits.
 */
const people = seedPeople((path) => path, seedSkills(), Date.now())

type Studio = Awaited<ReturnType<typeof openStudio>>

const folder = (name: string) => {
  mkdirSync(join(MEDIA, name), { recursive: true })
  return join(MEDIA, name)
}
const ffmpeg = (...args: string[]) => execFileSync('ffmpeg', ['-v', 'error', '-y', ...args])

/**
 * The one scratch file can be reused for each picture because execFileSync returns only when
 * ffmpeg has finished reading it.
 */
function saveWebp(png: Buffer, target: string) {
  const source = join(scratch, 'picture.png')
  writeFileSync(source, png)
  ffmpeg('-i', source, '-quality', '84', target)
}

/**
 * An SVG that is loaded as an image may not fetch other files, so portraits have to be carried
 * inside the sheet as data URLs.
 */
const embedded = (svg: string) => `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`

async function portraits(studio: Studio) {
  const target = folder('people')
  for (const person of people) {
    saveWebp(await studio.svg(drawPortrait(person), [240, 240]), join(target, `${person.domain}.webp`))
  }
}

/** Pictures of teams are made of the portraits: a video call and a wall of faces. */
async function teams(studio: Studio) {
  // Lays out columns times columns tiles as SVG text. The gap is taken off all four sides of a
  // tile, so neighbours stand two gaps apart.
  const tiles = (
    columns: number,
    [width, height]: [number, number],
    gap: number,
    from: number,
    radius: number,
  ) => {
    const [w, h] = [width / columns, height / columns]
    return Array.from({ length: columns * columns }, (_, i) => {
      // Steps through the people by five and wraps around at the end: from 4, the tiles take
      // persons 4, 9, 14 and so on.
      const person = people[(from + i * 5) % people.length]
      if (!person) return ''
      const [x, y] = [(i % columns) * w + gap, Math.floor(i / columns) * h + gap]
      const [wide, high] = [w - 2 * gap, h - 2 * gap]
      // The square portrait is as large as the longer side of the tile, and the clip path cuts off
      // the rest. In the video call a tile is about 413 by 226, so the portrait is 413 wide and
      // moved up by only 15% of the surplus, 28 units, which cuts far more from the bottom than
      // from the top.
      const side = Math.max(wide, high)
      // Only rounded tiles carry a name. The width of the label is estimated at 8.4 units a
      // letter, so ten letters get a box of 102.
      const label = radius
        ? `<rect x="${x + 12}" y="${y + high - 34}" width="${person.displayName.length * 8.4 + 18}" height="24" rx="7" fill="#0009"/><text x="${x + 21}" y="${y + high - 17}" fill="#fff" font-family="Liberation Sans" font-size="14">${person.displayName}</text>`
        : ''
      return `<clipPath id="c${i}"><rect x="${x}" y="${y}" width="${wide}" height="${high}" rx="${radius}"/></clipPath>
        <image href="${embedded(drawPortrait(person))}" x="${x + (wide - side) / 2}" y="${y + (high - side) * 0.15}" width="${side}" height="${side}" clip-path="url(#c${i})"/>${label}`
    }).join('')
  }
  const sheet = (size: [number, number], content: string) =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="${size[0]}" height="${size[1]}"><rect width="100%" height="100%" fill="#1d1b26"/>${content}</svg>`
  const target = folder('posts')
  for (const [name, size, content] of [
    ['team-call', [1280, 720], tiles(3, [1280, 720], 7, 4, 16)],
    ['team-faces', [1000, 1000], tiles(4, [1000, 1000], 0, 11, 0)],
  ] as [string, [number, number], string][]) {
    saveWebp(await studio.svg(sheet(size, content), size), join(target, `${name}.webp`))
    ffmpeg(
      '-i',
      join(target, `${name}.webp`),
      '-vf',
      'scale=600:-2',
      '-quality',
      '80',
      join(target, `${name}-small.webp`),
    )
  }
}

function covers() {
  const target = folder('covers')
  const sources = [
    'mountain-lake',
    'sunset-sea',
    'city-dusk',
    'rice-terraces',
    'island-morning',
    'skyline-wide',
  ]
  for (const [i, name] of sources.entries()) {
    // Scales until both sides are at least as large as the cover, then crops the middle. A picture
    // of 1600 by 900 becomes 900 by 506 and loses 106 rows.
    const filter = 'scale=900:400:force_original_aspect_ratio=increase,crop=900:400'
    ffmpeg(
      '-i',
      join(MEDIA, 'posts', `${name}.webp`),
      '-vf',
      filter,
      '-quality',
      '80',
      join(target, `${i + 1}.webp`),
    )
  }
}

const LOGO = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="88" height="88" fill="none" stroke="#FA541C" stroke-linecap="round"><path d="M13.8 3.7a8.5 8.5 0 1 0 6.5 6.5" stroke-width="4"/><path d="M18.8 5.2h.01" stroke-width="5.4"/></svg>`

const MENU_ICONS = {
  home: 'house',
  communication: 'chats-circle',
  forms: 'clipboard-text',
  documents: 'folder-open',
  contacts: 'address-book',
  working_tools: 'toolbox',
  expenses: 'receipt',
  support_center: 'lifebuoy',
  agents: 'sparkle',
}

function brand() {
  writeFileSync(join(folder('brand'), 'logo.svg'), LOGO)
  const target = folder('menu')
  for (const [key, icon] of Object.entries(MENU_ICONS)) {
    copyFileSync(
      join(PACKAGES, `@phosphor-icons/core/assets/regular/${icon}.svg`),
      join(target, `${key}.svg`),
    )
  }
}

/** Videos are drawn smaller and enlarged, which is hardly visible in motion. */
const DRAWN = 0.6
/**
 * At the 18 frames a second given to ffmpeg below, 72 frames last four seconds.
 */
const FRAMES = 72
/**
 * Each function turns a time from 0 up to, but not including, 1 into the source of one frame. The
 * key type makes the compiler ask for a scene for each video. The chart rises fast and then slows
 * down: at time 0.37 it has reached 0.875 of its height, and from about 0.74 it stands still.
 */
const SCENES: Record<keyof typeof VIDEOS, (time: number) => string> = {
  'sea-waves': (time) => placeShader('sunset-sea', { time, samples: 1 }),
  'city-lights': (time) => placeShader('city-night', { time, samples: 1, travel: [0, 0, 2.4] }),
  'over-the-hills': (time) => placeShader('rice-terraces', { time, samples: 1, travel: [0.8, 0, 4] }),
  'growing-chart': (time) =>
    thingShader('chart-growth', { rise: 1 - (1 - Math.min(1, time * 1.35)) ** 3, samples: 5 }),
}

async function films(studio: Studio) {
  const target = folder('videos')
  for (const [name, { size }] of Object.entries(VIDEOS) as [
    keyof typeof VIDEOS,
    { size: [number, number] },
  ][]) {
    const drawn = size.map((length) => length * DRAWN) as [number, number]
    for (let frame = 0; frame < FRAMES; frame++) {
      const png = await studio.shader(SCENES[name](frame / FRAMES), drawn)
      // The padding to three digits must match the %03d in the pattern below, or ffmpeg finds no
      // frames.
      writeFileSync(join(scratch, `${name}-${String(frame).padStart(3, '0')}.png`), png)
    }
    const frames = join(scratch, `${name}-%03d.png`)
    // The chart alone is smoothed over space and time before it is enlarged. The baseline profile
    // of H.264 needs the yuv420p format.
    const filter = `${name === 'growing-chart' ? 'hqdn3d=6:6:9:9,' : ''}scale=${size.join(':')}:flags=lanczos,format=yuv420p`
    ffmpeg(
      '-framerate',
      '18',
      '-i',
      frames,
      '-vf',
      filter,
      '-c:v',
      'libx264',
      '-profile:v',
      'baseline',
      '-crf',
      '27',
      '-preset',
      'slow',
      '-movflags',
      '+faststart',
      join(target, `${name}.mp4`),
    )
    // The still picture of a video is frame 062 of 000 to 071, when the chart has long reached its
    // full height. The zero is written out, so FRAMES has to stay between 20 and 109 for the name
    // to match the padding.
    const last = join(scratch, `${name}-0${FRAMES - 10}.png`)
    ffmpeg(
      '-i',
      last,
      '-vf',
      `scale=${size.join(':')}:flags=lanczos`,
      '-quality',
      '78',
      join(target, `${name}.webp`),
    )
    console.log(name)
  }
}

/**
 * Maps the ids of GIFS to icon names of the noto set. A new GIF needs an entry here, which the
 * type does not enforce.
 */
const EMOJI: Record<string, string> = {
  party: 'party-popper',
  clap: 'clapping-hands',
  'thumbs-up': 'thumbs-up',
  laugh: 'face-with-tears-of-joy',
  heart: 'red-heart',
  rocket: 'rocket',
  coffee: 'hot-beverage',
  wave: 'waving-hand',
  cake: 'birthday-cake',
  'mind-blown': 'exploding-head',
}
const TINTS = ['#fff1c9', '#d9ecff', '#ffe0d1', '#e2f5e1', '#f0e4ff']

async function gifs(studio: Studio) {
  const target = folder('gifs')
  const { icons } = JSON.parse(readFileSync(join(PACKAGES, '@iconify-json/noto/icons.json'), 'utf8'))
  for (const [i, { id }] of GIFS.entries()) {
    const { body } = icons[EMOJI[id] ?? '']
    for (let frame = 0; frame < 16; frame++) {
      // Sixteen steps make one full turn, and the step after the last would equal the first, so
      // the loop closes without a jump.
      const angle = (frame / 16) * 2 * Math.PI
      const grow = 1 + 0.09 * Math.sin(angle * 2)
      // Transforms apply from right to left: the emoji is centred on the origin, then scaled,
      // tilted and put in place. Frame 4 has an angle of 90 degrees, so it sits 12 units higher,
      // tilted by 13 degrees, at its normal size.
      const move = `translate(120 ${122 - 12 * Math.abs(Math.sin(angle))}) rotate(${13 * Math.sin(angle)}) scale(${grow}) translate(-64 -64)`
      const markup = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 240" width="240" height="240"><rect width="240" height="240" fill="${TINTS[i % TINTS.length]}"/><g transform="${move}">${body}</g></svg>`
      writeFileSync(
        join(scratch, `${id}-${String(frame).padStart(2, '0')}.png`),
        await studio.svg(markup, [240, 240]),
      )
    }
    // The frames are needed twice, first to find a palette of 48 colours and then to be drawn with
    // it, so the stream is split.
    const filter = 'split[a][b];[a]palettegen=max_colors=48[p];[b][p]paletteuse=dither=none'
    ffmpeg(
      '-framerate',
      '16',
      '-i',
      join(scratch, `${id}-%02d.png`),
      '-filter_complex',
      filter,
      join(target, `${id}.gif`),
    )
  }
}

/**
 * The keys are the names accepted on the command line. The parts run in this order, whatever the
 * order of the arguments.
 */
const PARTS = {
  brand,
  agents: () => writeAgentIcons(folder('agents'), folder('topics')),
  expenses: () => writeExpenseIcons(folder('expenses')),
  portraits,
  teams,
  covers,
  gifs,
  films,
  documents: () => writeDocuments(folder('documents')),
}

async function run() {
  const wanted = process.argv.slice(2)
  const studio = await openStudio()
  for (const [name, make] of Object.entries(PARTS)) {
    // Without arguments everything is made. A name that is no key of PARTS matches nothing.
    if (wanted.length && !wanted.includes(name)) continue
    await make(studio)
    console.log(name)
  }
  await studio.close()
}

run()
