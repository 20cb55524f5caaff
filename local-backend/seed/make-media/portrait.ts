import type { ServerPerson } from '../people'
import { createRandom } from '../random'

const SKIN = {
  light: ['#fbdcc4', '#f0bf9f'],
  warm: ['#f3c9a3', '#e0a77c'],
  tan: ['#dfa878', '#c68a58'],
  deep: ['#8d5a3a', '#704228'],
}
const BACKGROUNDS = [
  ['#ffd9c2', '#ffb08a'],
  ['#cfe8ff', '#93c2f0'],
  ['#d8f1dd', '#98d3a9'],
  ['#ffe7ad', '#fbc65a'],
  ['#e3dcff', '#b3a3ee'],
  ['#ffd6e0', '#f59db4'],
  ['#ccefee', '#7cc9c8'],
  ['#efe3d3', '#d3b48f'],
]
const CLOTHES = [
  '#28435f',
  '#e8552b',
  '#2f7a6b',
  '#f4f1ea',
  '#8b3f52',
  '#f0b02e',
  '#5b5f97',
  '#3a3a44',
  '#7fa7c9',
]
const DARK_HAIR = ['#1f1a1c', '#2b2021', '#3a2924', '#241c28']
const FAIR_HAIR = ['#5a3a24', '#8a5a33', '#c99a58', '#9c4f2a']

/** The path of the hair between the temples, with the given hairline. */
const crown = (line: string) => `M68 95 C63 44 84 37 101 38 C124 38 138 52 132 95 L127 84 ${line} L72 84 Z`

interface Hair {
  back?: string
  front: string
  extra?: string
}

const LONG_BACK =
  'M66 78 C62 32 138 32 134 78 C136 108 140 132 146 158 C128 166 72 166 54 158 C60 132 64 108 66 78 Z'
const BOB_BACK =
  'M64 80 C60 32 140 32 136 80 C138 102 138 116 134 129 C120 136 80 136 66 129 C62 116 62 102 64 80 Z'

const WOMEN: Hair[] = [
  { back: LONG_BACK, front: crown('C124 70 112 64 102 58 C94 68 80 72 73 84') },
  { back: BOB_BACK, front: crown('C127 74 124 70 121 70 C108 73 92 73 79 70 C75 72 73 78 73 84') },
  { front: crown('C122 68 112 62 100 60 C88 62 78 68 73 84'), extra: '<circle cx="101" cy="33" r="15"/>' },
  {
    back: 'M122 58 C158 52 160 92 152 118 C150 134 144 142 138 144 C142 118 134 92 124 78 Z',
    front: crown('C124 72 116 62 92 57 C84 64 77 72 73 84'),
  },
  {
    back: 'M68 70 C56 34 144 34 132 70 C150 84 138 100 148 114 C156 130 142 138 144 156 C122 164 78 164 56 156 C58 138 44 130 52 114 C62 100 50 84 68 70 Z',
    front: crown('C126 74 120 66 110 58 C100 70 84 74 73 84'),
  },
  {
    front:
      'M68 96 C60 44 84 34 104 36 C132 36 138 60 132 96 L128 86 C128 74 122 68 114 64 C100 74 84 74 76 72 C74 78 74 84 72 96 Z',
  },
]
const MEN: Hair[] = [
  { front: crown('C126 72 120 66 112 64 C100 66 86 66 80 60 C76 68 73 76 73 84') },
  {
    front:
      'M69 92 C64 62 70 46 84 42 C98 30 128 32 133 50 C138 64 134 80 131 92 L127 80 C126 70 122 66 116 64 C104 64 92 62 82 64 C76 68 74 76 73 84 Z',
  },
  {
    front:
      'M70 88 C67 56 82 45 100 45 C118 45 133 56 130 88 L126 78 C124 68 116 63 100 63 C84 63 76 68 74 78 Z',
  },
  {
    front:
      'M68 92 C60 76 64 62 70 56 C70 44 82 38 90 42 C98 32 112 36 116 42 C128 40 134 50 132 58 C140 68 136 80 132 92 L127 82 C128 74 124 72 120 74 C116 68 110 72 106 74 C100 68 94 72 90 74 C86 70 80 72 77 76 C74 78 74 82 73 86 Z',
  },
  { front: crown('C127 76 125 74 122 76 L114 66 L109 77 L100 66 L94 77 L86 67 L80 77 C76 76 74 80 73 84') },
  { front: crown('C124 70 118 62 108 60 C92 60 82 70 73 84') },
]

const MOUTHS = [
  '<path d="M88 113 C93 123 107 123 112 113 C105 116 95 116 88 113 Z" fill="#fff" stroke="#9a4a3c" stroke-width="1.6" stroke-linejoin="round"/>',
  '<path d="M90 114 C95 120 105 120 110 114" fill="none" stroke="#a04f42" stroke-width="2.6" stroke-linecap="round"/>',
  '<path d="M89 112 C92 125 108 125 111 112 Z" fill="#8e3b35"/><path d="M91 113 H109 L108 116 H92 Z" fill="#fff"/>',
]

const HIJAB = (colour: string) => `
  <path d="M58 92 C54 34 146 34 142 92 C142 116 152 136 160 158 C130 176 70 176 40 158 C48 136 58 116 58 92 Z" fill="${colour}"/>`
const HIJAB_FRONT = (colour: string) => `
  <path fill-rule="evenodd" d="M58 92 C54 34 146 34 142 92 C142 122 128 146 100 148 C72 146 58 122 58 92 Z M73 92 C73 120 88 131 100 131 C112 131 127 120 127 92 C127 66 116 57 100 57 C84 57 73 66 73 92 Z" fill="${colour}"/>
  <path d="M62 128 C84 152 124 150 140 126 C142 140 128 160 100 164 C78 164 62 150 62 128 Z" fill="${colour}"/>
  <path d="M66 136 C86 156 118 154 136 136" fill="none" stroke="#0002" stroke-width="2.5"/>`

function garment(kind: number, colour: string, skin: string) {
  const body = `<path d="M24 204 C26 168 52 156 84 149 C92 158 108 158 116 149 C148 156 174 168 176 204 Z" fill="${colour}"/>`
  const light = colour === '#f4f1ea' ? '#d9d3c7' : '#ffffff33'
  return [
    `${body}<path d="M82 149 C90 161 110 161 118 149" fill="none" stroke="${light}" stroke-width="5"/>`,
    `${body}<path d="M84 148 L100 172 L116 148 Z" fill="${skin}"/><path d="M84 147 L76 156 L90 176 L100 170 Z M116 147 L124 156 L110 176 L100 170 Z" fill="#fff" stroke="#0001"/>`,
    `${body}<path d="M84 149 L100 190 L116 149 Z" fill="#fff"/><path d="M84 149 L72 164 L84 170 L82 178 L100 203 Z M116 149 L128 164 L116 170 L118 178 L100 203 Z" fill="${colour}" stroke="#0002" stroke-width="1.5"/>`,
    `${body}<path d="M80 146 C84 164 116 164 120 146 L126 153 C118 176 82 176 74 153 Z" fill="${colour}" stroke="#0002" stroke-width="2"/>`,
  ][kind]
}

/** Draws a portrait, which is always the same for the same person. */
export function drawPortrait(person: ServerPerson) {
  const random = createRandom(Number(person.userId.slice(1)) * 97)
  const isWoman = person.gender === 'FEMALE'
  const isAbroad = person.motherTongue === 'en'
  const tones = {
    en: ['light', 'warm'],
    vi: ['warm', 'light'],
    zhCn: ['light'],
    zhTw: ['light', 'warm'],
    th: ['tan', 'warm'],
    id: ['tan', 'warm'],
  }
  const tone = ({ 'james.okoro': 'deep', 'priya.nair': 'tan' }[person.domain] ??
    random.pick(tones[person.motherTongue])) as keyof typeof SKIN
  const [skin, shade] = SKIN[tone] as [string, string]
  const isFair = isAbroad && tone === 'light'
  const isGrey = ['daniel.foster', 'somsak.jai', 'marcus.lee'].includes(person.domain)
  const hairColour = isGrey ? '#8d8a8c' : random.pick(isFair ? FAIR_HAIR : DARK_HAIR)
  const hair = random.pick(isWoman ? WOMEN : MEN)
  const [from, to] = random.pick(BACKGROUNDS) as [string, string]
  const colour = random.pick(CLOTHES)
  const scarf =
    person.motherTongue === 'id' && isWoman && random.chance(0.6)
      ? random.pick(['#3d7f86', '#c76b5a', '#8b7fb0', '#e2b6a2'])
      : ''
  const brow = isGrey ? '#77747a' : hairColour
  const hasBeard = !isWoman && random.chance(isAbroad ? 0.55 : 0.2)
  const hasGlasses = random.chance(0.3)
  const eyes = [87, 113]
    .map(
      (x) =>
        `<ellipse cx="${x}" cy="95" rx="3.3" ry="4" fill="#2a1f22"/><circle cx="${x + 1.2}" cy="93.4" r="1.2" fill="#fff"/>${isWoman ? `<path d="M${x - 5} 93 C${x - 3} 89 ${x + 3} 89 ${x + 5} 93" fill="none" stroke="#2a1f22" stroke-width="1.7" stroke-linecap="round"/>` : ''}`,
    )
    .join('')
  const brows = [87, 113]
    .map(
      (x) =>
        `<path d="M${x - 7} 85 C${x - 3} ${isWoman ? 81 : 81.5} ${x + 3} ${isWoman ? 81 : 81.5} ${x + 7} 85" fill="none" stroke="${brow}" stroke-width="${isWoman ? 2.2 : 3.4}" stroke-linecap="round"/>`,
    )
    .join('')
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="200" height="200">
  <defs><radialGradient id="b" cx=".35" cy=".25" r="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></radialGradient>
  <linearGradient id="h" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".16"/><stop offset=".6" stop-color="#fff" stop-opacity="0"/></linearGradient></defs>
  <rect width="200" height="200" fill="url(#b)"/>
  <g transform="translate(100 204) scale(1.14) translate(-100 -204) translate(0 10)">
  ${scarf ? HIJAB(scarf) : `<path d="${hair.back ?? ''}" fill="${hairColour}"/><path d="${hair.back ?? ''}" fill="#0002"/><g fill="${hairColour}">${hair.extra ?? ''}</g>`}
  <path d="M86 118 H114 V150 C110 160 90 160 86 150 Z" fill="${skin}"/><path d="M86 126 C92 136 108 136 114 126 V137 C106 145 94 145 86 134 Z" fill="${shade}"/>
  ${garment(scarf ? 0 : random.int(0, 3), colour, skin)}
  <g fill="${skin}"><ellipse cx="70.5" cy="96" rx="5.5" ry="8"/><ellipse cx="129.5" cy="96" rx="5.5" ry="8"/></g>
  <path d="M71 84 C71 45 129 45 129 84 V98 C129 120 114 133 100 133 C86 133 71 120 71 98 Z" fill="${skin}"/>
  ${hasBeard ? `<path d="M71 96 C72 124 86 136 100 136 C114 136 128 124 129 96 C126 106 118 109 110 108 C104 106 96 106 90 108 C82 109 74 106 71 96 Z" fill="${hairColour}" opacity=".88"/>` : ''}
  <g fill="#f2705c" opacity="${tone === 'deep' ? 0.12 : 0.2}"><ellipse cx="81" cy="107" rx="6.5" ry="4"/><ellipse cx="119" cy="107" rx="6.5" ry="4"/></g>
  ${eyes}${brows}
  <path d="M100 96 C101 100 104 104 102.500 106 C101 107.500 99 107 98 106.500" fill="none" stroke="${shade}" stroke-width="2.2" stroke-linecap="round"/>
  ${random.pick(hasBeard ? MOUTHS.slice(0, 1) : MOUTHS)}
  ${scarf ? HIJAB_FRONT(scarf) : `<path d="${hair.front}" fill="${hairColour}"/><path d="${hair.front}" fill="url(#h)"/>`}
  ${isWoman && !scarf && random.chance(0.5) ? '<g fill="#f3c04b"><circle cx="69" cy="107" r="2.600"/><circle cx="131" cy="107" r="2.600"/></g>' : ''}
  ${hasGlasses ? '<g fill="#ffffff2e" stroke="#37313a" stroke-width="2.200"><rect x="76.500" y="87" width="20.500" height="17" rx="7.500"/><rect x="103" y="87" width="20.500" height="17" rx="7.500"/><path d="M97 94 C99 92.500 101 92.500 103 94" fill="none"/></g>' : ''}
  </g></svg>`
}
