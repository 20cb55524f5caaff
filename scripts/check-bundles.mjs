// Bundles the app for all three platforms. Fails if the browser's first load exceeds its size limit.
import { execFile, execFileSync } from 'node:child_process'
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { gzipSync } from 'node:zlib'
import { buildWeb } from './build-web.mjs'

const FIRST_LOAD_LIMIT_KB = 600
const PHONES = '.cache/phones'
const HERMES = `node_modules/hermes-compiler/hermesc/${process.platform === 'darwin' ? 'osx' : 'linux64'}-bin/hermesc`

// Plain JavaScript instead of bytecode, so that check-phones.mjs can run the bundles. The Hermes compiler
// checks them below, without its slow optimizations.
const options = ['-p', 'ios', '-p', 'android', '--no-bytecode', '--no-minify', '--output-dir', PHONES]
execFileSync('npx', ['expo', 'export', ...options], { stdio: ['ignore', 'ignore', 'pipe'] })
await Promise.all(
  ['ios', 'android'].map((os) => {
    const scripts = `${PHONES}/_expo/static/js/${os}`
    const [script] = readdirSync(scripts)
    // Not /dev/null, because the compiler would replace the device with its output file.
    const options = ['-O0', '-w', '-emit-binary', '-out', `${PHONES}/${os}.hbc`]
    return promisify(execFile)(HERMES, [...options, join(scripts, script)])
  }),
)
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
