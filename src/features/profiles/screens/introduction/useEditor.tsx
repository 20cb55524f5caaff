import { useNavigation } from '@react-navigation/native'
import { getSnapshot } from 'mobx-state-tree'
import { useEffect, useLayoutEffect } from 'react'
import { useStores } from '@/foundation/state/useStores'
import { runAfterInteractions } from '@/platform/interactions'
import type { UserRecord } from '../../model/UserModel'
import { LanguageButton } from './LanguageButton'

type Store = ReturnType<typeof useStores>['introductionStore']

/** Fills the editor with the person's profile, and lets nobody leave it with edits unless they want to. */
export function useEditor(store: Store) {
  const { userStore } = useStores()
  const navigation = useNavigation()

  useLayoutEffect(() => navigation.setOptions({ headerRight: () => <LanguageButton /> }), [navigation])

  useEffect(() => {
    const profile = userStore.profile && (getSnapshot(userStore.profile) as UserRecord)
    const { introduction, skills = [], coreValues = [] } = profile ?? {}
    store.updateInitData({ introduction, skills, coreValues })
    const { visit } = store
    return () => {
      runAfterInteractions(() => {
        if (store.visit === visit) store.reset()
      })
    }
  }, [store, userStore])

  // Every way out comes through here: the header, the phone's back button and the browser's.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        if (store.isSettled || !store.hasEdit) return
        event.preventDefault()
        store.onBack(() => navigation.dispatch(event.data.action))
      }),
    [navigation, store],
  )
}
