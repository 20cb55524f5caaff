import { bare, defineRoutes } from '@/foundation/navigation/defineRoutes'
import { defineArea } from '@/foundation/registries/areas'
import type { ProjectDetailParams } from './screens/detail/ProjectDetailScreenInner'
import type { ProjectInfoParams } from './screens/info/ProjectInfoScreenInner'
import type { AddProjectMemorySheetProps } from './sheets/AddProjectMemorySheet'
import type { CreateProjectFolderSheetProps } from './sheets/CreateProjectFolderSheet'
import type { CreateProjectSheetProps } from './sheets/CreateProjectSheet'
import type { EditProjectDetailsSheetProps } from './sheets/EditProjectDetailsSheet'
import type { EditProjectInstructionsSheetProps } from './sheets/EditProjectInstructionsSheet'
import type { ProjectDetailActionsSheetProps } from './sheets/ProjectDetailActionsSheet'
import type { ProjectFolderActionsSheetProps } from './sheets/ProjectFolderActionsSheet'
import type { ProjectRoleActionSheetProps } from './sheets/ProjectRoleActionSheet'
import type { SelectProjectSheetProps } from './sheets/SelectProjectSheet'

export const projectsArea = defineArea({
  screens: {
    projectJoin: () => import('./screens/join/ProjectJoinScreenInner'),
    projectMembers: () => import('./screens/members/ProjectMembersScreenInner'),
    projectAddMembers: () => import('./screens/add-members/ProjectAddMembersScreenInner'),
    projectFiles: () => import('./screens/files/ProjectFilesScreenInner'),
    projects: () => import('./screens/list/ProjectsScreenInner'),
    projectDetail: () => import('./screens/detail/ProjectDetailScreenInner'),
    projectInfo: () => import('./screens/info/ProjectInfoScreenInner'),
    projectMemory: () => import('./screens/memory/ProjectMemoryScreenInner'),
  },
  sheets: {
    selectProject: () => import('./sheets/SelectProjectSheet').then((module) => module.SelectProjectSheet),
    createProject: () => import('./sheets/CreateProjectSheet').then((module) => module.CreateProjectSheet),
    createProjectFolder: () =>
      import('./sheets/CreateProjectFolderSheet').then((module) => module.CreateProjectFolderSheet),
    projectFolderActions: () =>
      import('./sheets/ProjectFolderActionsSheet').then((module) => module.ProjectFolderActionsSheet),
    projectRoleAction: () =>
      import('./sheets/ProjectRoleActionSheet').then((module) => module.ProjectRoleActionSheet),
    projectDetailActions: () =>
      import('./sheets/ProjectDetailActionsSheet').then((module) => module.ProjectDetailActionsSheet),
    editProjectInstructions: () =>
      import('./sheets/EditProjectInstructionsSheet').then((module) => module.EditProjectInstructionsSheet),
    editProjectDetails: () =>
      import('./sheets/EditProjectDetailsSheet').then((module) => module.EditProjectDetailsSheet),
    addProjectMemory: () =>
      import('./sheets/AddProjectMemorySheet').then((module) => module.AddProjectMemorySheet),
  },
})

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
    projects: undefined
    projectDetail: ProjectDetailParams
    projectJoin: { token: string }
    projectInfo: ProjectInfoParams
    projectMembers: { id: string; name?: string }
    projectAddMembers: { id: string }
    projectMemory: { id: string }
    projectFiles: { id: string }
  }
}

declare module '@/foundation/registries/sheetProps' {
  interface SheetProps {
    selectProject: SelectProjectSheetProps
    createProject: CreateProjectSheetProps
    createProjectFolder: CreateProjectFolderSheetProps
    projectFolderActions: ProjectFolderActionsSheetProps
    projectRoleAction: ProjectRoleActionSheetProps
    projectDetailActions: ProjectDetailActionsSheetProps
    editProjectInstructions: EditProjectInstructionsSheetProps
    editProjectDetails: EditProjectDetailsSheetProps
    addProjectMemory: AddProjectMemorySheetProps
  }
}
