import { useNavigation } from '@react-navigation/native'
import { getSnapshot } from 'mobx-state-tree'
import { useEffect, useLayoutEffect } from 'react'
import { useStores } from '@/foundation/state/useStores'
import { i18n } from '@/i18n/i18n'
import { useLeaveGuard } from '@/overlays/form/useLeaveGuard'
import { runAfterInteractions } from '@/platform/interactions'
import type { UserRecord } from '../../model/UserModel'
import { LanguageButton } from './LanguageButton'

type Store = ReturnType<typeof useStores>['introductionStore']

/** Fills the editor with the person's profile, and lets nobody leave it with edits unless they want to. */
export function useEditor(store: Store) {
  const { userStore, authStore } = useStores()
  const navigation = useNavigation()

  useLayoutEffect(() => navigation.setOptions({ headerRight: () => <LanguageButton /> }), [navigation])

  useEffect(() => {
    const read = () => {
      const profile = userStore.profile && (getSnapshot(userStore.profile) as UserRecord)
      const { introduction, skills = [], coreValues = [] } = profile ?? {}
      return { introduction, skills, coreValues }
    }
    // The app's language may have changed since the store was made.
    store.changeLanguage(i18n.language)
    store.updateInitData(read())
    const { visit } = store
    // What was changed on another device would be undone by what is known here.
    const renew = () => {
      if (store.visit === visit && !store.isSubmitting && !store.isSettled) store.followProfile(read())
    }
    authStore.fetchUserProfile().then(renew, () => undefined)
    return () => {
      runAfterInteractions(() => {
        if (store.visit === visit) store.reset()
      })
    }
  }, [store, userStore, authStore])

  useLeaveGuard(
    () => !store.isSettled && store.hasEdit,
    (leave) => store.onBack(leave),
  )
}
