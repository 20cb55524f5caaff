import { bare, defineRoutes } from '@/foundation/navigation/defineRoutes'
import type { Area } from '@/foundation/registries/areas'

export const projectsArea: Area = {
  screens: {},
  sheets: {},
}

export const projectsRoutes = defineRoutes({
  projects: { header: bare },
  projectDetail: { header: bare },
  projectJoin: { header: bare, path: 'ai-agents/project-join' },
  projectInfo: { header: bare },
  projectMembers: { header: bare },
  projectAddMembers: { header: bare },
  projectMemory: { header: bare },
  projectFiles: { header: bare },
})

declare module '@/foundation/navigation/routeParams' {
  interface RouteParams {
    projects: any
    projectDetail: any
    projectJoin: any
    projectInfo: any
    projectMembers: any
    projectAddMembers: any
    projectMemory: any
    projectFiles: any
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    selectProject: any
    createProject: any
    createProjectFolder: any
    projectFolderActions: any
    projectRoleAction: any
    projectDetailActions: any
    editProjectInstructions: any
    editProjectDetails: any
    addProjectMemory: any
  }
}
