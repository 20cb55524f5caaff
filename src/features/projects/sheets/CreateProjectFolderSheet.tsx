import { useState } from 'react'
import { AiChatbotServices } from '@/features/assistant'
import { useStores } from '@/foundation/state/useStores'
import type { MaxHeightAnimated } from '@/overlays/hosts/ContainerHandler'
import { TextsSheet } from './forms/TextsSheet'

export type CreateProjectFolderSheetProps = {
  projectId: string
  /** The folder to rename. If missing, a new folder is created. */
  folderId?: string
  initialName?: string
  /** Also called after a rename. */
  onCreated?: () => void
}

const fields = [
  {
    name: 'name',
    label: 'copilot.project_folder_name_label',
    placeholder: 'copilot.project_folder_name_placeholder',
    maxLength: 150,
    isRequired: true,
  },
] as const

/** Creates or renames a folder of project files. */
export function CreateProjectFolderSheet(
  props: CreateProjectFolderSheetProps & { maxHeightAnimated?: MaxHeightAnimated },
) {
  const { projectId, folderId, initialName = '', onCreated, maxHeightAnimated } = props
  const { aiChatbotStore: store } = useStores()
  const [known] = useState(() => new Set(store.projectFolders.map(({ id }) => id)))
  return (
    <TextsSheet
      maxHeightAnimated={maxHeightAnimated}
      title={folderId ? 'copilot.project_rename_folder_title' : 'copilot.project_new_folder_title'}
      recordId={folderId ?? projectId}
      action={folderId ? 'general.save' : 'general.create'}
      fields={fields}
      initial={folderId ? { name: initialName } : undefined}
      highlighted="name"
      save={async ({ name }) => {
        if (folderId) await store.renameProjectFolder(projectId, folderId, name)
        else await store.createProjectFolder(projectId, name)
        return true
      }}
      findArrived={async ({ name }) => {
        const { folders } = await AiChatbotServices.getProjectFolders(projectId)
        return folders.some((each) => each.name === name && !known.has(each.id))
      }}
      onSaved={onCreated}
      failure="copilot.project_error_create_folder"
    />
  )
}
