import type { Routes } from '../../backend'

export const expenseRoutes: Routes = () => {}
