import type { Routes } from '../../backend'

export const staffCardRoutes: Routes = () => {}
