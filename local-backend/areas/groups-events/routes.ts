import type { Routes } from '../../backend'
import { eventsRoutes } from './eventRoutes'
import { groupsRoutes } from './groupRoutes'

export const groupsEventsRoutes: Routes = (app, backend) => {
  groupsRoutes(app, backend)
  eventsRoutes(app, backend)
}
