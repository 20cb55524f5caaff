import type { Routes } from '../../backend'
import { leaveRoutes } from './leaveRoutes'
import { shippingRoutes } from './shippingRoutes'

export const requestFormsRoutes: Routes = (app, backend) => {
  leaveRoutes(app, backend)
  shippingRoutes(app, backend)
}
