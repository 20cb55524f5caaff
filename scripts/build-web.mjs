import { execFileSync, spawn } from 'node:child_process'
import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { shareCode } from './share-code.mjs'

const SOURCES = [
  'src',
  'public',
  'index.ts',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'scripts/build-web.mjs',
  'scripts/page-texts.js',
  'scripts/share-code.mjs',
]

function* files(path) {
  if (!statSync(path).isDirectory()) yield path
  else for (const name of readdirSync(path).sort()) yield* files(join(path, name))
}

function fingerprint(env) {
  const hash = createHash('sha256').update(JSON.stringify(env))
  for (const source of SOURCES) for (const file of files(source)) hash.update(file).update(readFileSync(file))
  return hash.digest('hex')
}

/** Builds the web app into `folder` unless the build there is up to date. Returns the absolute path. */
export function buildWeb(folder, env = {}) {
  const stamp = join(folder, '.fingerprint')
  const current = fingerprint(env)
  if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== current) {
    // Prints a dot each second instead of the bundler's output, which lists a hundred files.
    process.stdout.write('Building the app for the browser ')
    const dots = spawn('sh', ['-c', 'while kill -0 $PPID; do printf .; sleep 1; done'], {
      stdio: ['ignore', 'inherit', 'ignore'],
    })
    try {
      execFileSync('node_modules/.bin/expo', ['export', '-p', 'web', '--output-dir', folder], {
        stdio: ['ignore', 'ignore', 'inherit'],
        env: { ...process.env, ...env },
      })
    } finally {
      dots.kill()
      console.log()
    }
    shareCode(folder)
    writeFileSync(stamp, current)
  }
  return resolve(folder)
}
