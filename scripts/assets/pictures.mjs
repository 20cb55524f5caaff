// The still pictures of the app as vector drawings. One style: flat shapes, warm tints of the brand's orange,
// cool greys, busts of people without faces. `scale` is the number of pixels for each unit of the drawing.
import { readFileSync } from 'node:fs'

const emojiSet = JSON.parse(
  readFileSync(new URL('../../node_modules/@iconify-json/fluent-emoji-flat/icons.json', import.meta.url)),
)

const ORANGE = '#FA541C'
const SLATE = '#5F5D70'
const INK = '#333344'

const person = (x, y, size, { shirt, skin = '#F3C5A5', hair = INK, long = false }) => `
  <g transform="translate(${x} ${y}) scale(${size / 100})">
    ${long ? `<path d="M-25 -78C-27 -108 27 -108 25 -78L29 -40H-29Z" fill="${hair}"/>` : ''}
    <path d="M-46 30C-46 -14 -28 -30 0 -30S46 -14 46 30Z" fill="${shirt}"/>
    <path d="M-10 -48H10V-30C10 -18 -10 -18 -10 -30Z" fill="${skin}"/>
    <path d="M-10 -44C-4 -38 4 -38 10 -44V-38C4 -32 -4 -32 -10 -38Z" fill="#000" opacity=".08"/>
    <ellipse cx="0" cy="-66" rx="20" ry="23" fill="${skin}"/>
    <path d="M-22 -66C-27 -100 27 -102 22 -66C18 -80 8 -82 -2 -80C-12 -79 -19 -76 -22 -66Z" fill="${hair}"/>
  </g>`

const bubble = (x, y, width, height, fill, content = '', flip = false) => `
  <g transform="translate(${x} ${y})">
    <rect width="${width}" height="${height}" rx="${height * 0.32}" fill="${fill}"/>
    <path d="M${flip ? width - 14 : 14} ${height - 4}v14l${flip ? -14 : 14} -12Z" fill="${fill}"/>${content}
  </g>`

const lines = (x, y, widths, gap, color, thickness = 4) =>
  widths
    .map(
      (width, index) =>
        `<rect x="${x}" y="${y + index * gap}" width="${width}" height="${thickness}" rx="${thickness / 2}" fill="${color}"/>`,
    )
    .join('')

const heart = (x, y, size, fill) =>
  `<path transform="translate(${x} ${y}) scale(${size / 24})" fill="${fill}" d="M12 21C5 15 2 11.5 2 8a5 5 0 0 1 10-1.8A5 5 0 0 1 22 8c0 3.5-3 7-10 13Z"/>`

const tower = (x, y, width, height, fill, pane) => {
  const columns = Math.floor((width - 8) / 12)
  const rows = Math.floor((height - 10) / 16)
  const panes = Array.from({ length: rows * columns }, (_, index) => {
    const [column, row] = [index % columns, Math.floor(index / columns)]
    const left = x + (width - columns * 12 + 4) / 2 + column * 12
    return `<rect x="${left}" y="${y + 10 + row * 16}" width="8" height="9" rx="1.5" fill="${pane}"/>`
  })
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="5" fill="${fill}"/>${panes.join('')}`
}

const cloud = (x, y, size, fill) =>
  `<path transform="translate(${x} ${y}) scale(${size / 100})" fill="${fill}" d="M22 50a20 20 0 0 1 3-40A28 28 0 0 1 76 16a17 17 0 0 1 2 34Z"/>`

const mark = (x, y, size, stroke, dot = stroke) => `
  <g transform="translate(${x} ${y}) scale(${size / 24})" fill="none" stroke-linecap="round">
    <path d="M13.8 3.7a8.5 8.5 0 1 0 6.5 6.5" stroke="${stroke}" stroke-width="4"/>
    <circle cx="18.8" cy="5.2" r="2.7" fill="${dot}"/>
  </g>`

const picture = (width, height, body, scale = 3) => ({ width, height, scale, body })
const filled = (width, height, ground, body, scale) =>
  picture(width, height, `<rect width="${width}" height="${height}" fill="${ground}"/>${body}`, scale)

const emoji = (name) => picture(32, 32, emojiSet.icons[name].body, 4)

const photo = (x, y, size, frame, sky, hill) => `
  <g transform="translate(${x} ${y}) scale(${size / 48})">
    <rect x="2" y="6" width="44" height="36" rx="7" fill="${frame}"/>
    <rect x="6" y="10" width="36" height="28" rx="4" fill="${sky}"/>
    <circle cx="15" cy="18" r="3.5" fill="${frame}"/>
    <path d="M6 34l9.5-9a3 3 0 0 1 4 0L26 31l4.5-4.5a3 3 0 0 1 4.2 0L42 34a4 4 0 0 1-4 4H10a4 4 0 0 1-4-4Z" fill="${hill}"/>
  </g>`

const services = [
  ['Bubble wrapping', 'Per parcel', '5,000'],
  ['Delivery notification', 'Per message', '1,000'],
  ['Enhanced security measures', 'Per parcel', '20,000'],
  ['Hand to recipient', 'Per parcel', '10,000'],
  ['Joint inspection', 'Per parcel', '15,000'],
  ['Value declaration', 'Of the declared value', '0.5 %'],
  ['Wooden crating', 'Per crate', '80,000'],
]
const cell = (x, y, size, weight, color, value, anchor = 'start') =>
  `<text x="${x}" y="${y}" font-size="${size}" fill="${color}" text-anchor="${anchor}" font-family="SanFranciscoDisplay-${weight}">${value}</text>`

const city = (y, back, front, pane) => `
  ${tower(18, y + 34, 40, 120, back, pane)}${tower(64, y, 48, 160, front, pane)}${tower(118, y + 50, 40, 110, back, pane)}
  ${tower(226, y + 40, 44, 120, back, pane)}${tower(276, y + 8, 44, 150, front, pane)}${tower(326, y + 52, 36, 110, back, pane)}`

export const pictures = {
  avatar: filled(
    80,
    80,
    '#E9E9EE',
    `<circle cx="40" cy="31" r="14" fill="#B6B6C2"/><path d="M12 80c0-20 11-30 28-30s28 10 28 30Z" fill="#B6B6C2"/>`,
  ),
  avatar_department_default: filled(
    80,
    80,
    '#FFEFE6',
    `<path d="M40 34v10M22 54v-5a5 5 0 0 1 5-5h26a5 5 0 0 1 5 5v5" fill="none" stroke="#FFB99A" stroke-width="3"/>
     <rect x="31" y="18" width="18" height="16" rx="4" fill="${ORANGE}"/>
     <rect x="14" y="52" width="16" height="14" rx="4" fill="#FF9468"/><rect x="50" y="52" width="16" height="14" rx="4" fill="#FF9468"/>
     <path d="M40 44v8" stroke="#FFB99A" stroke-width="3"/><rect x="32" y="52" width="16" height="14" rx="4" fill="#FF9468"/>`,
  ),
  blank_icon: picture(
    48,
    48,
    `<rect width="48" height="48" rx="12" fill="#FFEFE6"/><rect x="13" y="13" width="9.5" height="9.5" rx="2.5" fill="${ORANGE}"/>
     <rect x="25.5" y="13" width="9.5" height="9.5" rx="4.75" fill="#FFB99A"/><rect x="13" y="25.5" width="9.5" height="9.5" rx="2.5" fill="#FFB99A"/>
     <rect x="25.5" y="25.5" width="9.5" height="9.5" rx="2.5" fill="#FF9468"/>`,
  ),
  cheer: emoji('clapping-hands'),
  curious: emoji('thinking-face'),
  star: emoji('star'),
  cover_banner_default: filled(
    375,
    187,
    '#FFE9DE',
    `<circle cx="286" cy="62" r="30" fill="#FFC9AE"/><circle cx="286" cy="62" r="20" fill="#FFB08A"/>
     ${cloud(50, 28, 70, '#FFF6F1')}${cloud(196, 20, 46, '#FFF6F1')}
     <path d="M0 128C60 92 120 96 176 122S300 150 375 100V187H0Z" fill="#FFCDB5"/>
     <path d="M0 158C70 118 150 128 214 150S320 168 375 138V187H0Z" fill="#FF9E75"/>
     <path d="M0 178C90 146 170 160 240 172S330 184 375 168V187H0Z" fill="${ORANGE}" opacity=".85"/>`,
  ),
  'document-placeholder': filled(
    96,
    96,
    '#F4F4F7',
    `<rect x="28" y="18" width="46" height="58" rx="6" fill="#DADAE2"/><path d="M22 30a6 6 0 0 1 6-6h24l16 16v38a6 6 0 0 1-6 6H28a6 6 0 0 1-6-6Z" fill="#FFF"/>
     <path d="M52 24l16 16H57a5 5 0 0 1-5-5Z" fill="#FFCDB5"/>${lines(31, 49, [28, 28, 18], 9, '#DADAE2')}`,
  ),
  event_detail: filled(
    375,
    211,
    '#FFF1EA',
    `<path d="M0 28C60 60 120 60 187 34S320 20 375 46" fill="none" stroke="#F3D2C2" stroke-width="2"/>
     ${[30, 74, 118, 162, 206, 250, 294, 338].map((x, index) => `<path transform="translate(${x} ${[42, 51, 52, 44, 33, 28, 28, 34][index]})" d="M-11 0h22L0 24Z" fill="${['#FA541C', '#FFB320', '#7AAFFB', '#FF9468'][index % 4]}"/>`).join('')}
     <circle cx="187" cy="214" r="108" fill="#FFE0D1"/>
     <g transform="translate(132 82)"><rect width="110" height="98" rx="14" fill="#FFF"/><path d="M0 30V14A14 14 0 0 1 14 0h82a14 14 0 0 1 14 14v16Z" fill="${ORANGE}"/>
     <path d="M30 -8v18M80 -8v18" stroke="${SLATE}" stroke-width="6" stroke-linecap="round"/>
     ${[0, 1, 2, 3].flatMap((column) => [0, 1, 2].map((row) => `<rect x="${15 + column * 21}" y="${42 + row * 18}" width="15" height="12" rx="3" fill="${column === 2 && row === 1 ? ORANGE : '#F5E3DA'}"/>`)).join('')}</g>
     ${person(74, 184, 92, { shirt: '#7AAFFB', long: true, hair: '#6B4534' })}${person(300, 184, 92, { shirt: '#FFB320' })}`,
  ),
  gif_icon: picture(
    50,
    50,
    `<circle cx="25" cy="25" r="24" fill="#000" opacity=".55"/><circle cx="25" cy="25" r="22" fill="none" stroke="#FFF" stroke-width="2"/>
     ${cell(25, 30.5, 15, 'Bold', '#FFF', 'GIF', 'middle')}`,
  ),
  image_new_default: filled(
    375,
    211,
    '#F1F4FA',
    `<circle cx="187" cy="112" r="86" fill="#E2E9F6"/>
     <g transform="translate(110 44)"><rect x="18" y="12" width="146" height="118" rx="10" fill="#C9D6EE"/><rect width="146" height="122" rx="10" fill="#FFF"/>
     <rect x="14" y="14" width="70" height="12" rx="4" fill="${SLATE}"/><rect x="14" y="38" width="54" height="44" rx="5" fill="#FFCDB5"/>
     <path d="M14 76l16-16 12 11 8-7 18 15a5 5 0 0 1-5 3H19a5 5 0 0 1-5-6Z" fill="${ORANGE}"/><circle cx="56" cy="50" r="5" fill="#FFF"/>
     ${lines(78, 40, [54, 54, 54, 36], 11, '#DDE3EF', 5)}${lines(14, 93, [118, 82], 11, '#DDE3EF', 5)}</g>`,
  ),
  'image-not-found': filled(
    96,
    96,
    '#F4F4F7',
    `${photo(22, 20, 52, '#C5C5D0', '#FFF', '#DADAE2')}<path d="M24 76L72 22" stroke="#F4F4F7" stroke-width="10"/><path d="M25 75L71 23" stroke="#A9A9B8" stroke-width="4" stroke-linecap="round"/>`,
  ),
  image_placeholder: filled(96, 96, '#F4F4F7', photo(22, 22, 52, '#D3D3DC', '#FFF', '#E3E3EA')),
  life_at_orvex_background: filled(
    375,
    150,
    '#FFF1EA',
    `${cloud(150, 10, 60, '#FFF')}${cloud(300, -4, 50, '#FFF')}${city(18, '#FFE0D1', '#FFD0BA', '#FFF1EA')}
     ${person(96, 124, 84, { shirt: '#7AAFFB' })}${person(280, 124, 84, { shirt: '#FFB320', long: true, hair: '#6B4534' })}
     ${person(152, 130, 92, { shirt: '#3BAE8C', long: true, skin: '#E3A983' })}${person(222, 130, 92, { shirt: SLATE, skin: '#F3C5A5', hair: '#8A5A3C' })}
     ${person(187, 140, 104, { shirt: ORANGE })}`,
  ),
  logIn_background: {
    ...filled(
      375,
      330,
      'url(#sky)',
      `<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="#FF8350"/><stop offset="1" stop-color="#FFC3A3"/></linearGradient></defs>
       <circle cx="187" cy="176" r="122" fill="#FFF" opacity=".14"/><circle cx="187" cy="176" r="88" fill="#FFF" opacity=".16"/>
       ${cloud(108, 34, 64, '#FFF3EC')}${cloud(290, 46, 62, '#FFF3EC')}${city(172, '#FFB08A', '#FFA075', '#FFD2BB')}
       ${bubble(36, 92, 84, 40, '#FFF', lines(14, 12, [56, 36], 11, '#FFD0BA', 5))}
       ${bubble(238, 98, 66, 42, '#FFF', heart(22, 10, 22, '#F0455A'), true)}
       ${person(92, 268, 128, { shirt: '#7AAFFB', long: true, hair: '#6B4534' })}${person(282, 268, 128, { shirt: '#FFC24A', skin: '#E3A983' })}
       ${person(187, 284, 156, { shirt: ORANGE })}${mark(176, 262, 22, '#FFF')}`,
    ),
    type: 'jpeg',
  },
  logo: picture(
    100,
    41,
    `${mark(1, 8.5, 24, '#FFF')}<text x="28" y="28.5" font-size="24" letter-spacing="-.6" fill="#FFF" font-family="SanFranciscoDisplay-Bold">orvex</text>`,
    4,
  ),
  orvex_slogan_icon: filled(
    80,
    80,
    ORANGE,
    `<g fill="#FFB99A"><circle cx="21" cy="35" r="8.5"/><circle cx="59" cy="35" r="8.5"/><path d="M4 64c0-12 7-17 17-17s17 5 17 17ZM42 64c0-12 7-17 17-17s17 5 17 17Z"/></g>
     <circle cx="40" cy="30" r="12" fill="#FFF" stroke="${ORANGE}" stroke-width="3"/><path d="M17 68c0-16 9-23 23-23s23 7 23 23Z" fill="#FFF" stroke="${ORANGE}" stroke-width="3"/>`,
  ),
  spinner: picture(
    48,
    48,
    `<foreignObject width="48" height="48"><div xmlns="http://www.w3.org/1999/xhtml" style="width:48px;height:48px;border-radius:50%;background:conic-gradient(rgba(0,0,0,0) 8%,#000);-webkit-mask:radial-gradient(circle,transparent 18px,#000 18.6px,#000 23.4px,transparent 24px)"></div></foreignObject><circle cx="24" cy="3" r="2.7"/>`,
  ),
  additional_services_pricing: filled(
    375,
    500,
    '#FFF',
    `<rect width="375" height="96" fill="${ORANGE}"/>${cell(24, 44, 22, 'Bold', '#FFF', 'Additional services')}${cell(24, 70, 13, 'Regular', '#FFE3D6', 'Prices in VND, VAT included')}
     ${cell(24, 128, 12, 'Semibold', '#888', 'Service')}${cell(351, 128, 12, 'Semibold', '#888', 'Price', 'end')}
     ${services
       .map(([name, unit, price], index) => {
         const y = 142 + index * 48
         return `<rect x="12" y="${y}" width="351" height="48" rx="8" fill="${index % 2 ? '#FFF' : '#FFF7F2'}"/>${cell(24, y + 21, 14, 'Medium', '#333', name)}${cell(24, y + 37, 11, 'Regular', '#888', unit)}${cell(351, y + 29, 15, 'Semibold', ORANGE, price, 'end')}`
       })
       .join('')}`,
    3,
  ),
}
