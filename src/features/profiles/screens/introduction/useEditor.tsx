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

/** Fills the editor with the user's profile, and asks before unsaved edits are discarded. */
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
    // The app language may have changed since the store was created.
    store.changeLanguage(i18n.language)
    store.updateInitData(read())
    const { visit } = store
    // Takes over changes made on another device: saving an outdated profile would undo them.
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
