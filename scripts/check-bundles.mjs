// Bundles the app for all three platforms and holds the browser's first load to its limit.
import { execFileSync } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { gzipSync } from 'node:zlib'
import { buildWeb } from './build-web.mjs'

const FIRST_LOAD_LIMIT_KB = 600

execFileSync('npx', ['expo', 'export', '-p', 'ios', '-p', 'android', '--output-dir', '.cache/phones'], {
  stdio: ['ignore', 'ignore', 'inherit'],
})
console.log('iOS and Android: bundled')

const folder = buildWeb('dist/web')
const page = readFileSync(join(folder, 'index.html'), 'utf8')
const scripts = [...page.matchAll(/<script[^>]+src="(\/_expo[^"]+)"/g)].map((match) => match[1])
const size = scripts.reduce(
  (sum, script) => sum + gzipSync(readFileSync(join(folder, script)), { level: 9 }).length,
  0,
)
const sizeKb = Math.round(size / 1024)
console.log(
  `Browser: the first load is ${sizeKb} kB gzip in ${scripts.length} scripts (limit ${FIRST_LOAD_LIMIT_KB} kB)`,
)
if (scripts.length === 0 || sizeKb > FIRST_LOAD_LIMIT_KB) process.exit(1)
