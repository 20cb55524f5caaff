// Writes one module for each icon of the app, from free icon sets, into src/design-system/icons.
// Run `node scripts/assets/icons.mjs` after a change of iconTable.mjs and commit what it writes.
import { execFileSync } from 'node:child_process'
import { writeFileSync } from 'node:fs'
import { icons } from './iconTable.mjs'

const folder = new URL('../../src/design-system/icons/', import.meta.url)

/**
 * Works recursively and prints object keys without quotes, so each key must be a valid identifier.
 * Fields that are undefined are dropped, as JSON.stringify has no text for them.
 */
const literal = (value) => {
  if (Array.isArray(value)) return `[${value.map(literal).join(', ')}]`
  if (typeof value !== 'object') return JSON.stringify(value)
  const fields = Object.entries(value).filter(([, field]) => field !== undefined)
  return `{ ${fields.map(([key, field]) => `${key}: ${literal(field)}`).join(', ')} }`
}

/**
 * Compares by code unit instead of locale, so that the order in allIcons.ts is the same on every
 * machine.
 */
const names = Object.keys(icons).sort((a, b) => (a < b ? -1 : 1))

for (const name of names) {
  const { kind, shapes, ...options } = icons[name]
  // A lone string goes in bare and anything else as an array: ['M0 0'] gives kind('M0 0'), while
  // two shapes give kind([…, …]).
  const drawing = literal(shapes.length === 1 && typeof shapes[0] === 'string' ? shapes[0] : shapes)
  const rest = Object.keys(options).length ? `, ${literal(options)}` : ''
  const code = `import { ${kind} } from './drawing/createIcon'\n\nexport const ${name} = ${kind}(${drawing}${rest})\n`
  writeFileSync(new URL(`${name}.ts`, folder), code)
}

// writeFileSync creates no folders, so drawing/ must exist already.
writeFileSync(
  new URL('drawing/allIcons.ts', folder),
  `${names.map((name) => `import { ${name} } from '../${name}'`).join('\n')}

/** The whole set, for lookups by name: 17 kB compressed. */
export const allIcons = {
${names.map((name) => `  ${name},`).join('\n')}
}
`,
)

// Runs last, since it rewrites the modules in place. A failing exit code throws, and the count
// below is then not printed.
execFileSync('npx', ['biome', 'check', '--write', '--max-diagnostics=5', folder.pathname], {
  stdio: 'inherit',
})
console.log(`${names.length} icons`)
