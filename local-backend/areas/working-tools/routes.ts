import type { Routes } from '../../backend'

export const workingToolsRoutes: Routes = () => {}
