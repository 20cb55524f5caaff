// Builds the app for the browser (when its sources changed) and serves it with the local back end on one address.
import { spawn } from 'node:child_process'
import { buildWeb } from './build-web.mjs'

const port = process.env.PORT || '4000'
const webRoot = buildWeb('dist/web')
const server = spawn(process.execPath, ['--import', 'tsx', 'local-backend/main.ts'], {
  stdio: 'inherit',
  env: { ...process.env, PORT: port, WEB_ROOT: webRoot },
})
server.on('exit', (code) => process.exit(code ?? 0))
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal))
