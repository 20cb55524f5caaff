import type { Routes } from '../../backend'

export const composerRoutes: Routes = () => undefined
