/*
 * Registers everything under projects on one app: the projects themselves, their memories,
 * conversations and files.
 */
import type { Routes } from '../../backend'
import { chatRoutes } from './chatRoutes'
import { fileRoutes } from './fileRoutes'
import { memoryRoutes } from './memoryRoutes'
import { projectRoutes } from './projectRoutes'

export const projectsRoutes: Routes = (app, backend) => {
  for (const routes of [projectRoutes, memoryRoutes, chatRoutes, fileRoutes]) routes(app, backend)
}
