// Builds the web app if its sources have changed, and serves it and the local back end at one address.
import { spawn } from 'node:child_process'
import { buildWeb } from './build-web.mjs'
import { isFree } from './is-free.mjs'

const port = process.env.PORT || '4000'
if (!(await isFree(port))) {
  const other = Number(port) + 1
  console.error(`Port ${port} is taken. Stop what uses it, or choose another: PORT=${other} npm start`)
  process.exit(1)
}
const webRoot = buildWeb('dist/web')
const server = spawn(process.execPath, ['--import', 'tsx', 'local-backend/main.ts'], {
  stdio: 'inherit',
  env: { ...process.env, PORT: port, WEB_ROOT: webRoot },
})
server.on('exit', (code) => process.exit(code ?? 0))
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal))
