import type { Routes } from '../../backend'

export const wikiRoutes: Routes = () => {}
