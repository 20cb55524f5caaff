// The app with hot reload: the local back end stands in front and takes the pages from the bundler behind it.
import { spawn } from 'node:child_process'

const port = process.env.PORT || '4000'
const bundlerPort = String(Number(port) + 1)
const start = (command, args, env) =>
  spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } }).on('exit', (code) =>
    process.exit(code ?? 0),
  )

const running = [
  start('node_modules/.bin/expo', ['start', '--web', '--port', bundlerPort]),
  start(process.execPath, ['--import', 'tsx', '--watch', 'local-backend/main.ts'], {
    PORT: port,
    WEB_ROOT: `http://localhost:${bundlerPort}`,
  }),
]
for (const signal of ['SIGINT', 'SIGTERM'])
  process.on(signal, () => {
    for (const child of running) child.kill(signal)
  })
