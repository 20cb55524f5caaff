import { type Ref, useImperativeHandle, useRef } from 'react'
import type { View } from 'react-native'

type Measured = (x: number, y: number, width: number, height: number) => void

/** Measures this view's position relative to another view. */
export type Measurable = {
  measureLayout: (ancestor: View, onSuccess: Measured, onFail?: () => void) => void
}

/**
 * Exposes `measureLayout` through `ref`, together with the component's own methods in `own`. Attach the
 * returned ref to the outermost view of the component.
 */
export function useMeasurable<Own extends object>(ref: Ref<Own & Measurable> | undefined, own: Own) {
  const frame = useRef<View>(null)
  useImperativeHandle(ref, () => ({
    ...own,
    measureLayout(ancestor, onSuccess, onFail = () => {}) {
      if (frame.current) frame.current.measureLayout(ancestor, onSuccess, onFail)
      else onFail()
    },
  }))
  return frame
}
