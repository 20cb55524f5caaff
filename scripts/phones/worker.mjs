import { parentPort, workerData } from 'node:worker_threads'
import { register } from 'tsx/esm/api'

register() // TypeScript modules can be imported only after this
const { startApp } = await import('./app.mjs')
const { VISITS } = await import('./visits.mjs')
const { name, os, backend, records } = workerData
const { run, ...phone } = VISITS[name]

try {
  const stored = new Map()
  const start = () => startApp({ ...phone, os, backend, stored })
  await run(start(), os, records, start)
  parentPort.postMessage('')
} catch (error) {
  parentPort.postMessage(error.message)
}
