import { DEMO_ACCOUNTS } from './routes/identity'
import { createServer } from './server'

const { PORT = '4000', HOST, WEB_ROOT } = process.env

createServer({ port: Number(PORT), host: HOST, webRoot: WEB_ROOT }).then((server) => {
  console.log(`Sign in as one of: ${DEMO_ACCOUNTS.join(', ')}`)
  for (const signal of ['SIGINT', 'SIGTERM'] as const) {
    process.once(signal, () => server.close().then(() => process.exit(0)))
  }
})
