import { NavigationContext } from '@react-navigation/native'
import { computed, observable, runInAction } from 'mobx'
import { useContext, useEffect, useId, useRef } from 'react'
import type { LayoutChangeEvent } from 'react-native'

// The snack bar must not cover inputs and buttons at the bottom of the window. Components there register the
// height that they cover, without the keyboard.

const heights = observable.map<string, number>()

/** 0 if no component is registered. The tab bar is not included. */
export const bottomCover = computed(() => Math.max(0, ...heights.values()))

export const coverBottom = (id: string, height: number) =>
  runInAction(() => {
    if (height > 0) heights.set(id, height)
    else heights.delete(id)
  })

/** Returns `onLayout` for a footer with an input or buttons. It counts only while its screen is focused. */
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
