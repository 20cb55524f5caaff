import type { Routes } from '../../backend'

export const artifactsRoutes: Routes = () => undefined
