import { useRef } from 'react'
import type { FieldHandle } from './useTextField'

/** The holder through which a screen reaches a `TextArea`; empty until the field is drawn. */
export const useRefTextArea = () => useRef<FieldHandle>(null)
