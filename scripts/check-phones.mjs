// Runs the phone bundles of check-bundles.mjs in Node against the local back end. Native code is mocked, so
// this finds only faults of the app's JavaScript, such as exceptions, and texts that have no room on phones.
// Run it with `node --import tsx scripts/check-phones.mjs`.
import { Worker } from 'node:worker_threads'
import { createServer } from '../local-backend/server.ts'
import { needBundles } from './phones/app.mjs'
import { findRecords } from './phones/records.mjs'
import { VISITS } from './phones/visits.mjs'

needBundles()
const server = await createServer({ quiet: true })
const records = await findRecords(server.url)
const visit = (os, name) =>
  new Promise((resolve, reject) => {
    const workerData = { os, name, backend: server.url, records }
    const worker = new Worker(new URL('./phones/worker.mjs', import.meta.url), { workerData })
    worker.once('error', reject)
    worker.once('message', (problem) => {
      worker.terminate()
      console.log(`${os} ${name}${problem && `\n  FAILED ${problem}`}`)
      resolve(!problem)
    })
  })

const results = await Promise.all(
  ['ios', 'android'].flatMap((os) => Object.keys(VISITS).map((name) => visit(os, name))),
)
await server.close()
process.exit(results.every(Boolean) ? 0 : 1)
