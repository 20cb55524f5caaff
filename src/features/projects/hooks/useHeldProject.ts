import { useStores } from '@/foundation/state/useStores'
import { useOpenProject } from './useOpenProject'

/** The project of a screen that has nothing to say before the project is there. For observers. */
export function useHeldProject(id: string, options?: { startsFresh?: boolean }) {
  const { aiChatbotStore: store } = useStores()
  const { detail, isOpen, isLoading } = useOpenProject(id, options)
  const isFailed = !detail && isOpen && !isLoading
  return {
    store,
    detail,
    isFailed,
    isWaiting: !detail && !isFailed,
    retry: () => store.loadProjectDetail(id),
  }
}
