// Runs the web app with hot reload. The local back end serves the pages, which it fetches from the bundler.
import { spawn } from 'node:child_process'
import { createInterface } from 'node:readline'
import { setTimeout as sleep } from 'node:timers/promises'
import { isFree } from './is-free.mjs'

const port = Number(process.env.PORT || 4000)
const bundlerPort = port + 1
const bundler = `http://localhost:${bundlerPort}`

for (const each of [port, bundlerPort]) {
  if (await isFree(each)) continue
  console.error(`Port ${each} is taken. Stop what uses it, or choose another pair: PORT=5000 npm run dev`)
  process.exit(1)
}

const running = []
const stop = (signal) => {
  for (const child of running) child.kill(signal)
}
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop)

/** Starts the bundler or the back end. When one exits, the other is stopped too. */
function start(command, args, env, onLine) {
  const options = { stdio: ['ignore', 'pipe', 'inherit'], env: { ...process.env, ...env } }
  const child = spawn(command, args, options).on('exit', (code) => {
    stop('SIGTERM')
    process.exit(code ?? 0)
  })
  createInterface(child.stdout).on('line', onLine)
  running.push(child)
}

// Without a terminal, the bundler opens no browser. Hides its address, because sign-in does not work there.
start('node_modules/.bin/expo', ['start', '--web', '--port', `${bundlerPort}`], {}, (line) => {
  if (!line.startsWith('Waiting on')) console.log(line)
})
while (!(await fetch(`${bundler}/status`).catch(() => undefined))) await sleep(100)

let opensBrowser = process.stdout.isTTY && !process.env.CI && process.env.BROWSER !== 'none'
const backend = ['--import', 'tsx', '--watch', 'local-backend/main.ts']
start(process.execPath, backend, { PORT: `${port}`, WEB_ROOT: bundler }, (line) => {
  console.log(line)
  const [address] = /http:\S+/.exec(line) ?? []
  if (!opensBrowser || !address) return
  opensBrowser = false // the back end prints its address again after each restart
  const opener = process.platform === 'darwin' ? 'open' : 'xdg-open'
  // Detached, so that Ctrl+C leaves the browser open. Without an opener, the printed address is enough.
  spawn(opener, [address], { stdio: 'ignore', detached: true }).on('error', () => {})
})
