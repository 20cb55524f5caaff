import type { Routes } from '../../backend'
import { leaveRoutes } from './leaveRoutes'

export const requestFormsRoutes: Routes = (app, backend) => {
  leaveRoutes(app, backend)
}
