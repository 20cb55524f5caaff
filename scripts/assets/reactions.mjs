// The six reactions as strips of frames. `draw` returns the frame for a phase from 0 to 1. The phases 0 and 1
// look the same, so that the animation can loop.
import { readFileSync } from 'node:fs'

const emojiSet = JSON.parse(
  readFileSync(new URL('../../node_modules/@iconify-json/fluent-emoji-flat/icons.json', import.meta.url)),
)
const partsOf = (name) => emojiSet.icons[name].body.match(/<(path|ellipse)[^>]*\/>/g)

const wave = (phase, times = 1) => Math.sin(phase * times * 2 * Math.PI)
/** Rises from 0 to 1 and falls back to 0 between two phases. It is 0 before and after them. */
const pulse = (phase, from, to) =>
  phase <= from || phase >= to ? 0 : Math.sin(((phase - from) / (to - from)) * Math.PI) ** 2

const turn = (angle, x, y) => `rotate(${angle} ${x} ${y})`
const grow = (x, y, across, down = across) =>
  `translate(${x} ${y}) scale(${across} ${down}) translate(${-x} ${-y})`
const move = (x, y) => `translate(${x} ${y})`
const group = (transform, parts, opacity = 1) =>
  `<g transform="${transform}" opacity="${opacity}">${[parts].flat().join('')}</g>`

const thumb = partsOf('thumbs-up')
const heart = partsOf('red-heart')
const laugh = partsOf('grinning-squinting-face')
const bulb = partsOf('light-bulb')
const wow = partsOf('face-with-open-mouth')
const popper = partsOf('party-popper')

const rays = (phase) =>
  [-150, -120, -90, -60, -30]
    .map((angle) => {
      const [cos, sin] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)]
      const at = (length) => `${15.7 + cos * length} ${12 + sin * length}`
      return `<path d="M${at(11)}L${at(11.5 + 2.5 * phase)}" stroke="#FFB02E" stroke-width="1.6" stroke-linecap="round"/>`
    })
    .join('')

export const reactions = {
  like: {
    frames: 51,
    draw: (phase) => {
      const nod = pulse(phase, 0.05, 0.45) + 0.5 * pulse(phase, 0.45, 0.75)
      return group(
        `${move(0, -1.5 * nod)} ${turn(-16 * nod, 10, 26)} ${grow(16, 18, 0.9 + 0.06 * nod)}`,
        thumb,
      )
    },
  },
  love: {
    frames: 73,
    draw: (phase) => {
      const beat = (start) =>
        pulse(phase, start, start + 0.16) + 0.6 * pulse(phase, start + 0.15, start + 0.32)
      return group(grow(16, 17, 0.86 + 0.13 * (beat(0.04) + beat(0.54))), heart)
    },
  },
  wow: {
    frames: 73,
    draw: (phase) => {
      const gasp = pulse(phase, 0.1, 0.85)
      const [face, eyes, pupils, mouth] = wow
      return group(`${grow(16, 16, 0.9)} ${move(0, -0.8 * gasp)}`, [
        face,
        group(grow(16, 11.5, 1 + 0.1 * gasp), eyes),
        group(move(0, -0.7 * gasp), pupils),
        group(grow(16, 22, 0.75 + 0.4 * gasp, 0.6 + 0.6 * gasp), mouth),
      ])
    },
  },
  haha: {
    frames: 51,
    draw: (phase) => {
      const [face, eyes, mouth, teeth] = laugh
      const shake = wave(phase, 4)
      return group(`${turn(9 * wave(phase), 16, 16)} ${move(0, 0.8 * shake)} ${grow(16, 16, 0.88)}`, [
        face,
        eyes,
        group(grow(16, 16, 1, 0.92 + 0.1 * shake), [mouth, teeth]),
      ])
    },
  },
  celebrate: {
    frames: 28,
    draw: (phase) => {
      // The first three parts are the cone, which tilts back. The others are the confetti that fly out of it.
      const burst = pulse(phase, 0, 1)
      const cone = group(turn(-5 * burst, 6, 28), popper.slice(0, 3))
      return group(grow(16, 17, 0.9), [cone, group(grow(12, 19, 0.72 + 0.34 * burst), popper.slice(3))])
    },
  },
  insightful: {
    frames: 72,
    draw: (phase) => {
      const light = pulse(phase, 0.08, 0.9)
      const glow = `<circle cx="15.7" cy="12.5" r="${10 + 3 * light}" fill="#FFE27A" opacity="${0.45 * light}"/>`
      return group(`${grow(16, 17, 0.88)} ${move(0, 2)} ${turn(5 * wave(phase, 2) * light, 16, 28)}`, [
        glow,
        group('', rays(light), light),
        group(grow(15.7, 14, 0.96 + 0.04 * light), bulb),
      ])
    },
  },
}
