import type { Routes } from '../../backend'
import { leaveRoutes } from './leaveRoutes'
import { shippingRoutes } from './shippingRoutes'
import { supportRoutes } from './supportRoutes'

export const requestFormsRoutes: Routes = (app, backend) => {
  leaveRoutes(app, backend)
  shippingRoutes(app, backend)
  supportRoutes(app, backend)
}
