import type { Routes } from '../../backend'

export const homeRoutes: Routes = () => undefined
