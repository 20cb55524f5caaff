import { Asset } from 'expo-asset'
import { Image } from 'expo-image'
import { useEffect } from 'react'
import { images } from '@/design-system/assets/images'
import { runAfterInteractions } from '@/platform/interactions'

const reactions = ['love', 'insightful', 'celebrate', 'haha', 'like', 'wow'] as const

/** Warms the picture cache, so that the reaction panel opens complete. */
export function usePreloadResources() {
  useEffect(
    () =>
      runAfterInteractions(() => {
        const addresses = reactions.map((name) => Asset.fromModule(images[name]).uri)
        Image.prefetch(addresses).catch(() => undefined)
      }).cancel,
    [],
  )
}
