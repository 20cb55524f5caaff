import { readFileSync } from 'node:fs'
import { parentPort, workerData } from 'node:worker_threads'
import { startApp } from './app.mjs'
import { BACKEND } from './requests.mjs'
import { VISITS } from './visits.mjs'

const { name, os, file, backend } = workerData
const { run, settings, ...phone } = VISITS[name]

try {
  const app = startApp({
    ...phone,
    os,
    script: readFileSync(file, 'utf8'),
    backend,
    settings: { API_BASE_URL: BACKEND, IDENTITY_REDIRECT_URL: 'org.example.zuridor://auth', ...settings },
  })
  await run(app, os)
  parentPort.postMessage('')
} catch (error) {
  parentPort.postMessage(error.message)
}
