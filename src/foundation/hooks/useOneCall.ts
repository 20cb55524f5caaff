import { useRef, useState } from 'react'

/** Returns a function that starts `call` unless it is still running, and whether it is running. */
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
