import { useRef } from 'react'
import type { FieldHandle } from './useTextField'

/** The holder through which a screen reaches a `TextInput`; empty until the field is drawn. */
export const useRefTextInput = () => useRef<FieldHandle>(null)
