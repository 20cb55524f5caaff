import { useCallback, useRef } from 'react'
import { currentSession } from '@/foundation/state/session'
import { useStores } from '@/foundation/state/useStores'
import { pickFiles } from '@/overlays/attachments/pickFiles'
import { showSnackBar } from '@/overlays/hosts/calls'

const LARGEST_BYTES = 5 * 1024 * 1024

const TYPES = [
  'application/pdf',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'application/msword',
  'text/plain',
  'text/markdown',
  'text/x-markdown',
]

/** Opens the file picker and uploads the picked files in parallel, as many as the quota allows. */
export function useAddFiles(projectId: string) {
  const { aiChatbotStore: store } = useStores()
  const isPicking = useRef(false)
  return useCallback(
    async (folderId?: string) => {
      const quota = store.projectDocumentsCapacity
      const room = quota ? Math.max(0, quota.maxFiles - quota.usedFiles) : Number.POSITIVE_INFINITY
      if (isPicking.current || !room) return
      isPicking.current = true
      const session = currentSession()
      const picked = await pickFiles(TYPES)
      isPicking.current = false
      // The user may have signed out while the file picker was open.
      if (!picked || currentSession() !== session) return
      const taken = picked.slice(0, room)
      const isTooLarge = ({ size = 0 }: (typeof taken)[0]) => size > LARGEST_BYTES
      for (const file of taken) {
        if (isTooLarge(file)) continue
        const { uri, name, mimeType, size } = file
        const type = mimeType || 'application/octet-stream'
        void store.uploadProjectDocument(
          projectId,
          { uri, name: name || 'file', type, size: size ?? 0 },
          folderId,
        )
      }
      if (taken.some(isTooLarge)) showSnackBar({ txMessage: 'copilot.project_file_too_large' })
    },
    [store, projectId],
  )
}
