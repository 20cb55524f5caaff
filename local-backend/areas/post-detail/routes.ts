import type { Routes } from '../../backend'
import { sharedMailsOf } from './sharedMails'

export const postDetailRoutes: Routes = (app, backend) => {
  app.get('/control/shared-mails', (c) => c.json(sharedMailsOf(backend)))
}
