import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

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

/** Icons of agents, prompts and connectors: a symbol on a tile of its own colour. */
export function writeAgentIcons(target: string, packages: string) {
  const names = [...Object.keys(ICONS), ...AS_THEY_ARE.split(',')].sort()
  for (const [index, name] of names.entries()) {
    const source = join(packages, `@phosphor-icons/core/assets/duotone/${ICONS[name] ?? name}-duotone.svg`)
    const symbol = readFileSync(source, 'utf8').replace(/^<svg[^>]*>|<\/svg>\s*$/g, '')
    const [tile, ink] = TINTS[index % TINTS.length] ?? []
    writeFileSync(
      join(target, `${name}.svg`),
      `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 96 96" width="96" height="96"><rect width="96" height="96" rx="26" fill="${tile}"/><g transform="translate(20 20) scale(.21875)" fill="${ink}">${symbol}</g></svg>`,
    )
  }
}
