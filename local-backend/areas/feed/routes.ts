import type { Routes } from '../../backend'
import { commentRoutes } from './commentRoutes'
import { groupMailsOf } from './groupMails'
import { postRoutes } from './postRoutes'
import { sharedMailsOf } from './sharedMails'

export const feedRoutes: Routes = (app, backend) => {
  postRoutes(app, backend)
  commentRoutes(app, backend)
  app.get('/control/mails', (c) => c.json(groupMailsOf(backend)))
  app.get('/control/shared-mails', (c) => c.json(sharedMailsOf(backend)))
}
