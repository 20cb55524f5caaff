import { useAutoRun } from '@/foundation/state/useAutoRun'
import { useStores } from '@/foundation/state/useStores'
import { runAfterInteractions } from '@/platform/interactions'
import { MyLinking } from '@/shell/links/MyLinking'

const ignore = () => undefined

/**
 * Loads the user's settings and notification count and opens the initial link whenever a user enters the app,
 * after the first screen has appeared.
 */
export function useSignedInStart() {
  const { authStore, userStore, notificationStore } = useStores()
  useAutoRun(() => {
    if (authStore.appState !== 'in-app') return
    runAfterInteractions(() => {
      userStore.fetchUserSettings().catch(ignore)
      notificationStore.fetchTotalIndicator().catch(ignore)
    })
    runAfterInteractions(MyLinking.triggerLinkOnLogged)
  })
}
