import { useRef } from 'react'
import type { FieldHandle } from './useTextField'

/** Ref of a `TextInput`. Null until the field is mounted. */
export const useRefTextInput = () => useRef<FieldHandle>(null)
