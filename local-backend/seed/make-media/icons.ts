import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const PACKAGES = join(__dirname, '../../../node_modules')

const ICONS: Record<string, string> = {
  airplane: 'airplane-tilt',
  book: 'book-open',
  calendar: 'calendar-dots',
  chart: 'chart-bar',
  chat: 'chat-circle-dots',
  note: 'note-pencil',
  pencil: 'pencil-line',
  rocket: 'rocket-launch',
  shield: 'shield-check',
  users: 'users-three',
  camera: 'video-camera',
}
const AS_THEY_ARE =
  'buildings,car,cloud,code,confetti,database,envelope,git-branch,globe,hand-waving,heart,kanban,laptop,leaf,palette,receipt,scales,scroll,sparkle,translate,wallet,wrench'
const TINTS = [
  ['#FFF2E8', '#D4380D'],
  ['#E6F4FF', '#0958D9'],
  ['#E6FFFB', '#08979C'],
  ['#F9F0FF', '#531DAB'],
  ['#F6FFED', '#389E0D'],
  ['#FFFBE6', '#AD6800'],
]

const TOPICS = 'buildings,calendar,car,hand-waving,laptop,receipt,rocket,sparkle,wrench'.split(',')
const EXPENSES = {
  taxi: '#D48806',
  bus: '#2F80ED',
  train: '#722ED1',
  'car-profile': '#8C8C8C',
  package: '#D48806',
  'pencil-ruler': '#F05A22',
  'device-mobile': '#2F54EB',
  'graduation-cap': '#08979C',
}

/** A symbol of 256 units, moved and scaled by `place`, on a square of 96 units. */
function draw(symbol: string, ink: string, place: string, ground = '') {
  const source = join(PACKAGES, `@phosphor-icons/core/assets/duotone/${symbol}-duotone.svg`)
  const shapes = readFileSync(source, 'utf8').replace(/^<svg[^>]*>|<\/svg>\s*$/g, '')
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96" width="96" height="96">${ground}<g transform="${place}" fill="${ink}">${shapes}</g></svg>`
}

/**
 * Icons of agents and connectors, each on a tile of its own colour. The app shows those of topics and prompts
 * much smaller, so they have neither tile nor margin.
 */
export function writeAgentIcons(agents: string, topics: string) {
  const names = [...Object.keys(ICONS), ...AS_THEY_ARE.split(',')].sort()
  for (const [index, name] of names.entries()) {
    const symbol = ICONS[name] ?? name
    const [tile, ink = ''] = TINTS[index % TINTS.length] ?? []
    const ground = `<rect width="96" height="96" rx="26" fill="${tile}"/>`
    writeFileSync(join(agents, `${name}.svg`), draw(symbol, ink, 'translate(20 20) scale(.21875)', ground))
    if (TOPICS.includes(name)) writeFileSync(join(topics, `${name}.svg`), draw(symbol, ink, 'scale(.375)'))
  }
}

/** Icons of expenses. Their margin keeps them inside the circle in which the app shows them. */
export function writeExpenseIcons(target: string) {
  for (const [symbol, ink] of Object.entries(EXPENSES)) {
    writeFileSync(join(target, `${symbol}.svg`), draw(symbol, ink, 'translate(16 16) scale(.25)'))
  }
}
