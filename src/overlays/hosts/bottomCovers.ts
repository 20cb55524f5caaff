import { NavigationContext } from '@react-navigation/native'
import { computed, observable, runInAction } from 'mobx'
import { useContext, useEffect, useId, useRef } from 'react'
import type { LayoutChangeEvent } from 'react-native'

// Short messages must not lie over what people write in or choose from. Whoever stands at the bottom of the window in
// front tells its height here, from the window's bottom edge.

const heights = observable.map<string, number>()

/** 0 while nothing but the tab bar is there. */
export const bottomCover = computed(() => Math.max(0, ...heights.values()))

export const coverBottom = (id: string, height: number) =>
  runInAction(() => {
    if (height > 0) heights.set(id, height)
    else heights.delete(id)
  })

/** For the `onLayout` of a footer with a field or buttons. It counts while its screen is in front. */
export function useBottomCover() {
  const id = useId()
  const navigation = useContext(NavigationContext)
  const height = useRef(0)
  useEffect(() => {
    const stops = [
      navigation?.addListener('focus', () => coverBottom(id, height.current)),
      navigation?.addListener('blur', () => coverBottom(id, 0)),
    ]
    return () => {
      for (const stop of stops) stop?.()
      coverBottom(id, 0)
    }
  }, [navigation, id])
  return ({ nativeEvent }: LayoutChangeEvent) => {
    height.current = nativeEvent.layout.height
    if (navigation?.isFocused() !== false) coverBottom(id, height.current)
  }
}
