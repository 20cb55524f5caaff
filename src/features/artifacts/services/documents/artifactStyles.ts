const TOKENS: [name: string, light: string, dark?: string][] = [
  ['color-background-primary', 'rgba(255,255,255,1)', 'rgba(48,48,46,1)'],
  ['color-background-secondary', 'rgba(245,244,237,1)', 'rgba(38,38,36,1)'],
  ['color-background-tertiary', 'rgba(250,249,245,1)', 'rgba(20,20,19,1)'],
  ['color-text-primary', 'rgba(20,20,19,1)', 'rgba(250,249,245,1)'],
  ['color-text-secondary', 'rgba(61,61,58,1)', 'rgba(194,192,182,1)'],
  ['color-text-tertiary', 'rgba(115,114,108,1)', 'rgba(156,154,146,1)'],
  ['color-border-primary', 'rgba(31,30,29,0.4)', 'rgba(222,220,209,0.4)'],
  ['color-border-secondary', 'rgba(31,30,29,0.3)', 'rgba(222,220,209,0.3)'],
  ['border-radius-sm', '6px'],
  ['border-radius-md', '8px'],
  ['border-radius-lg', '10px'],
  ['border-width-regular', '0.5px'],
]

const declare = (entries: [name: string, value: string][]) =>
  entries.map(([name, value]) => `--${name}:${value}`).join(';')

const dark = (rules: string) => `@media (prefers-color-scheme:dark){${rules}}`

/** CSS variables for the colours and sizes that drawings expect from their host page. */
export const ARTIFACT_HOST_TOKENS = [
  `:root{${declare(TOKENS.map(([name, light]) => [name, light]))}}`,
  dark(`:root{${declare(TOKENS.flatMap(([name, , value]) => (value ? [[name, value]] : [])))}}`),
].join('\n')

/** Background of drawings in dark mode: their texts are light then, while the app's screens stay white. */
export const DARK_BACKGROUND = TOKENS[0][2]

const STEPS = [50, 100, 200, 600, 800]
const RAMPS: Record<string, string[]> = {
  purple: ['#EEEDFE', '#CECBF6', '#AFA9EC', '#534AB7', '#26215C'],
  teal: ['#E1F5EE', '#9FE1CB', '#5DCAA5', '#0F6E56', '#04342C'],
  coral: ['#FAECE7', '#F5C4B3', '#F0997B', '#993C1D', '#4A1B0C'],
  pink: ['#FBEAF0', '#F4C0D1', '#ED93B1', '#993556', '#4B1528'],
  gray: ['#F1EFE8', '#D3D1C7', '#B4B2A9', '#5F5E5A', '#2C2C2A'],
  blue: ['#E6F1FB', '#B5D4F4', '#85B7EB', '#185FA5', '#042C53'],
  green: ['#EAF3DE', '#C0DD97', '#97C459', '#3B6D11', '#173404'],
  amber: ['#FAEEDA', '#FAC775', '#EF9F27', '#854F0B', '#412402'],
  red: ['#FCEBEB', '#F7C1C1', '#F09595', '#A32D2D', '#501313'],
}
const HUES = Object.keys(RAMPS).filter((hue) => hue !== 'gray')

const boxOf = (hue: string) =>
  [
    `.c-${hue}{fill:var(--${hue}-50);stroke:var(--${hue}-600)}`,
    `.c-${hue} .th,.c-${hue} .t{fill:var(--${hue}-800)}`,
    `.c-${hue} .ts{fill:var(--${hue}-600)}`,
  ].join('')
const darkBoxOf = (hue: string) =>
  [
    `.c-${hue}{fill:var(--${hue}-800);stroke:var(--${hue}-200)}`,
    `.c-${hue} .th,.c-${hue} .t{fill:var(--${hue}-100,${RAMPS[hue][0]})}`,
    `.c-${hue} .ts{fill:var(--${hue}-200)}`,
  ].join('')

/** Hides an element visually, but not from screen readers. */
export const SR_ONLY =
  '.sr-only{position:absolute;width:1px;height:1px;padding:0;margin:-1px;overflow:hidden;clip:rect(0,0,0,0);white-space:nowrap;border:0}'

/** The CSS classes that drawings use. */
export const ARTIFACT_DESIGN_CSS = [
  `:root{${declare(Object.entries(RAMPS).flatMap(([hue, colors]) => colors.map((color, index): [string, string] => [`${hue}-${STEPS[index]}`, color])))}}`,
  '.t,.ts,.th{stroke:none}',
  '.t{font:14px sans-serif;fill:var(--color-text-primary)}',
  '.ts{font:12px sans-serif;fill:var(--color-text-secondary)}',
  '.th{font:500 14px sans-serif;fill:var(--color-text-primary)}',
  '.box{fill:var(--color-background-secondary);stroke:var(--color-border-primary);stroke-width:var(--border-width-regular)}',
  '.arr{stroke:var(--color-border-primary);stroke-width:1.5;fill:none}',
  '.node{cursor:pointer;transition:opacity .15s}.node:hover{opacity:.85}',
  SR_ONLY,
  '[class*="c-"]{stroke-width:var(--border-width-regular)}',
  ...HUES.map(boxOf),
  dark(HUES.map(darkBoxOf).join('')),
].join('\n')
