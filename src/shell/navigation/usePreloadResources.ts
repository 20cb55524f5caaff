import { Asset } from 'expo-asset'
import { useEffect } from 'react'
import { images } from '@/design-system/assets/images'
import { imageCache } from '@/platform/image-cache'
import { runAfterInteractions } from '@/platform/interactions'

const reactions = ['love', 'insightful', 'celebrate', 'haha', 'like', 'wow'] as const

/** Preloads the images of the reaction panel, so that the panel opens complete. */
export function usePreloadResources() {
  useEffect(
    () =>
      runAfterInteractions(() => {
        const addresses = reactions.map((name) => Asset.fromModule(images[name]).uri)
        imageCache.fetchAhead(addresses).catch(() => undefined)
      }).cancel,
    [],
  )
}
