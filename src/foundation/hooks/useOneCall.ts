import { useRef, useState } from 'react'

/** Runs one call at a time, whatever is pressed meanwhile, and tells while it runs. */
export function useOneCall(call: () => Promise<unknown>) {
  const [isBusy, setIsBusy] = useState(false)
  const isRunning = useRef(false)
  const run = async () => {
    if (isRunning.current) return
    isRunning.current = true
    setIsBusy(true)
    try {
      await call()
    } finally {
      isRunning.current = false
      setIsBusy(false)
    }
  }
  return [run, isBusy] as const
}
