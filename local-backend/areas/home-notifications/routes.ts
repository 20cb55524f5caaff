import type { Routes } from '../../backend'
import { homeRoutes } from './homeRoutes'
import { notificationRoutes } from './notificationRoutes'

export const homeNotificationsRoutes: Routes = (app, backend) => {
  homeRoutes(app, backend)
  notificationRoutes(app, backend)
}
