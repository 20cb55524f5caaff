import { useAutoRun } from '@/foundation/state/useAutoRun'
import { useStores } from '@/foundation/state/useStores'
import { runAfterInteractions } from '@/platform/interactions'
import { MyLinking } from '@/shell/links/MyLinking'

const ignore = () => undefined

/** What the app asks for each time a person comes in, once the first screen has come to rest. */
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
