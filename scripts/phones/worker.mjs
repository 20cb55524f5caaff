import { readFileSync } from 'node:fs'
import { parentPort, workerData } from 'node:worker_threads'
import { register } from 'tsx/esm/api'
import { BACKEND } from './requests.mjs'

register() // TypeScript modules can be imported only after this
const { startApp } = await import('./app.mjs')
const { VISITS } = await import('./visits.mjs')
const { name, os, file, backend, records } = workerData
const { run, settings, ...phone } = VISITS[name]

try {
  const options = {
    ...phone,
    os,
    script: readFileSync(file, 'utf8'),
    backend,
    settings: { API_BASE_URL: BACKEND, IDENTITY_REDIRECT_URL: 'org.example.zuridor://auth', ...settings },
    stored: new Map(),
  }
  const start = () => startApp(options)
  await run(start(), os, records, start)
  parentPort.postMessage('')
} catch (error) {
  parentPort.postMessage(error.message)
}
