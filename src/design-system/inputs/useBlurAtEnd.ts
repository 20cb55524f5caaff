import { type RefObject, useLayoutEffect } from 'react'
import { Platform, type TextInput } from 'react-native'

/**
 * Takes the focus from a field before it unmounts, which React Native 0.86 fails to do. Android would focus another
 * field of the page, and leave the keyboard open.
 */
export const useBlurAtEnd = (field: RefObject<TextInput | null>) =>
  useLayoutEffect(() => {
    if (Platform.OS === 'android') return () => field.current?.blur()
  }, [field])
