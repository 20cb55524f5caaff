/*
 * Registers the skill routes and the HR routes on one app.
 */
import type { Routes } from '../../backend'
import { hrRoutes } from './hrRoutes'
import { skillRoutes } from './skillRoutes'

export const profilesRoutes: Routes = (app, backend) => {
  skillRoutes(app, backend)
  hrRoutes(app, backend)
}
