import type { Routes } from '../../backend'
import { groupMailsOf } from './groupMails'

export const composerRoutes: Routes = (app, backend) => {
  app.get('/control/mails', (c) => c.json(groupMailsOf(backend)))
}
