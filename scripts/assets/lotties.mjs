// Writes the animation documents of animations.mjs into src/assets/lotties.
// Run `node scripts/assets/lotties.mjs` after a change of the drawings and commit what it writes.
import { writeFileSync } from 'node:fs'
import { animations } from './animations.mjs'

const folder = new URL('../../src/assets/lotties/', import.meta.url)
const short = (_, value) => (typeof value === 'number' ? Math.round(value * 1000) / 1000 : value)

for (const [name, document] of Object.entries(animations)) {
  writeFileSync(new URL(`${name}.json`, folder), `${JSON.stringify(document, short)}\n`)
}
