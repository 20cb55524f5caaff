import { useNavigation } from '@react-navigation/native'
import { getSnapshot } from 'mobx-state-tree'
import { useEffect, useLayoutEffect } from 'react'
import { useStores } from '@/foundation/state/useStores'
import { i18n } from '@/i18n/i18n'
import { runAfterInteractions } from '@/platform/interactions'
import { guardPageExit } from '@/platform/page-exit'
import type { UserRecord } from '../../model/UserModel'
import { LanguageButton } from './LanguageButton'

type Store = ReturnType<typeof useStores>['introductionStore']

/** Fills the editor with the person's profile, and lets nobody leave it with edits unless they want to. */
export function useEditor(store: Store) {
  const { userStore, authStore } = useStores()
  const navigation = useNavigation()

  useLayoutEffect(() => navigation.setOptions({ headerRight: () => <LanguageButton /> }), [navigation])

  useEffect(() => {
    const fill = () => {
      const profile = userStore.profile && (getSnapshot(userStore.profile) as UserRecord)
      const { introduction, skills = [], coreValues = [] } = profile ?? {}
      store.updateInitData({ introduction, skills, coreValues })
      return store.visit
    }
    // The app's language may have changed since the store was made.
    store.changeLanguage(i18n.language)
    let visit = fill()
    // All of it is saved together: what was changed on another device would be undone by what is known here.
    const renew = () => {
      if (store.visit === visit && !store.hasEdit) visit = fill()
    }
    authStore.fetchUserProfile().then(renew, () => undefined)
    return () => {
      runAfterInteractions(() => {
        if (store.visit === visit) store.reset()
      })
    }
  }, [store, userStore, authStore])

  // Every way out comes through here: the header, the phone's back button and the browser's.
  useEffect(() => {
    const isUnsaved = () => !store.isSettled && store.hasEdit
    const stopGuarding = guardPageExit(isUnsaved)
    const unsubscribe = navigation.addListener('beforeRemove', (event) => {
      if (!isUnsaved()) return
      event.preventDefault()
      store.onBack(() => navigation.dispatch(event.data.action))
    })
    return () => {
      stopGuarding()
      unsubscribe()
    }
  }, [navigation, store])
}
