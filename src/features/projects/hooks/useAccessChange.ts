import { useCallback } from 'react'
import type { ProjectAccessChange } from '@/features/assistant'
import { useStores } from '@/foundation/state/useStores'
import { showSnackBar } from '@/overlays/hosts/calls'

/** Changes who may open a project. Resolves with whether the request succeeded. */
export function useAccessChange(id: string) {
  const { aiChatbotStore } = useStores()
  return useCallback(
    async (change: ProjectAccessChange) => {
      try {
        await aiChatbotStore.updateProjectAccess(id, change)
        return true
      } catch {
        showSnackBar({ txMessage: 'copilot.project_error_update_access' })
        return false
      }
    },
    [aiChatbotStore, id],
  )
}
