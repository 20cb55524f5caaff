import { type Ref, useImperativeHandle, useRef } from 'react'
import type { View } from 'react-native'

type Measured = (x: number, y: number, width: number, height: number) => void

/** Tells where it stands within another view. */
export type Measurable = {
  measureLayout: (ancestor: View, onSuccess: Measured, onFail?: () => void) => void
}

/** The frame to measure, for the outermost view, and what else a component offers to its owner. */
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
