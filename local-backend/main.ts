import { DEMO_ACCOUNTS } from './seed/people-table'
import { createServer } from './server'

const { PORT = '4000', HOST, WEB_ROOT } = process.env

createServer({ port: Number(PORT), host: HOST, webRoot: WEB_ROOT }).then(() => {
  console.log(`Sign in as one of: ${DEMO_ACCOUNTS.join(', ')}`)
})
