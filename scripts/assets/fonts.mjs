// Copies the app's typeface (Inter) for browsers and phones, under the five font names that the styles use.
// Run `node scripts/assets/fonts.mjs` after a change here and commit what it writes.
import { copyFileSync, mkdirSync, writeFileSync } from 'node:fs'

const root = new URL('../../', import.meta.url)
const at = (path) => new URL(path, root)

const faces = [
  { name: 'Light', weight: 300, file: '300Light/Inter_300Light' },
  { name: 'Regular', weight: 400, file: '400Regular/Inter_400Regular' },
  { name: 'Medium', weight: 500, file: '500Medium/Inter_500Medium' },
  { name: 'Semibold', weight: 600, file: '600SemiBold/Inter_600SemiBold' },
  { name: 'Bold', weight: 700, file: '700Bold/Inter_700Bold' },
]

// If several faces contain a letter, the browser loads the last one. Vietnamese comes after Latin Extended,
// whose file is eight times larger.
const subsets = {
  'latin-ext':
    'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+0304,U+0308,U+0329,U+1D00-1DBF,U+1E00-1E9F,U+1EF2-1EFF,U+2020,U+20A0-20AB,U+20AD-20C0,U+2113,U+2C60-2C7F,U+A720-A7FF',
  vietnamese:
    'U+0102-0103,U+0110-0111,U+0128-0129,U+0168-0169,U+01A0-01A1,U+01AF-01B0,U+0300-0301,U+0303-0304,U+0308-0309,U+0323,U+0329,U+1EA0-1EF9,U+20AB',
  latin:
    'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD',
}

// The device's own sans-serif fonts, for scripts that Inter lacks, and for all text until Inter has loaded.
const systemFonts = {
  'U+0000-02FF,U+0300-036F,U+1E00-1EFF,U+2000-22FF': [
    'Roboto',
    'Helvetica Neue',
    'Arial',
    'Liberation Sans',
    'DejaVu Sans',
  ],
  'U+2E80-9FFF,U+F900-FAFF,U+FF00-FFEF': [
    'PingFang SC',
    'Microsoft YaHei',
    'Noto Sans CJK SC',
    'Noto Sans SC',
  ],
  'U+0E00-0E7F': ['Thonburi', 'Leelawadee UI', 'Noto Sans Thai', 'Noto Sans Thai Looped', 'Loma'],
}

mkdirSync(at('public/fonts/'), { recursive: true })
mkdirSync(at('src/assets/fonts/'), { recursive: true })

for (const subset of Object.keys(subsets)) {
  const file = `inter-${subset}-wght-normal.woff2`
  copyFileSync(
    at(`node_modules/@fontsource-variable/inter/files/${file}`),
    at(`public/fonts/inter-${subset}.woff2`),
  )
}
copyFileSync(at('node_modules/@fontsource-variable/inter/LICENSE'), at('public/fonts/LICENSE'))

const rule = (family, weight, source, range) => `@font-face {
  font-family: '${family}';
  font-weight: ${weight};
  font-display: swap;
  src: ${source};
  unicode-range: ${range};
}`

const localFonts = (fonts, weight) =>
  [...(weight >= 600 ? fonts.map((font) => `${font} Bold`) : []), ...fonts]
    .map((font) => `local('${font}')`)
    .join(', ')

const rules = faces.flatMap(({ name, weight, file }) => {
  const family = `SanFranciscoDisplay-${name}`
  copyFileSync(at(`node_modules/@expo-google-fonts/inter/${file}.ttf`), at(`src/assets/fonts/${family}.ttf`))
  return [
    ...Object.entries(systemFonts).map(([range, fonts]) =>
      rule(family, weight, localFonts(fonts, weight), range),
    ),
    ...Object.entries(subsets).map(([subset, range]) =>
      rule(family, weight, `url('/fonts/inter-${subset}.woff2') format('woff2')`, range),
    ),
  ]
})

writeFileSync(
  at('public/fonts.css'),
  `/* Written by scripts/assets/fonts.mjs. Each face pins one weight of the same variable font files. */\n${rules.join('\n')}\n`,
)
