// The app with hot reload, and the local back end behind it on the same address.
import { spawn } from 'node:child_process'

const port = process.env.PORT ?? '4000'
const backendPort = String(Number(port) + 1)
const start = (command, args, env) =>
  spawn(command, args, { stdio: 'inherit', env: { ...process.env, ...env } }).on('exit', (code) =>
    process.exit(code ?? 0),
  )

const running = [
  start(process.execPath, ['--import', 'tsx', '--watch', 'local-backend/main.ts'], { PORT: backendPort }),
  start('node_modules/.bin/expo', ['start', '--web', '--port', port], {
    LOCAL_BACKEND: `http://localhost:${backendPort}`,
  }),
]
for (const signal of ['SIGINT', 'SIGTERM'])
  process.on(signal, () => {
    for (const child of running) child.kill(signal)
  })
