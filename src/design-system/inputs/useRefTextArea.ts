import { useRef } from 'react'
import type { FieldHandle } from './useTextField'

/** Ref of a `TextArea`. Null until the field is mounted. */
export const useRefTextArea = () => useRef<FieldHandle>(null)
