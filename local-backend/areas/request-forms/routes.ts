import type { Routes } from '../../backend'

export const requestFormsRoutes: Routes = () => {}
