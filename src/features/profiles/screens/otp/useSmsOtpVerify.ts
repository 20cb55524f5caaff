import { useEffect, useState } from 'react'
import { listenForSms } from '@/platform/sms-consent'

export const codeIn = (text: string) => /\d{4,6}/.exec(text)?.[0]

/** The code from an SMS that the user allowed the app to read. Empty until one has arrived. */
export function useSmsOtpVerify(enabled = true) {
  const [code, setCode] = useState('')
  useEffect(() => {
    if (!enabled) return
    const stop = listenForSms((text) => {
      const found = codeIn(text)
      if (found) setCode(found)
    })
    return () => {
      stop()
      setCode('')
    }
  }, [enabled])
  return code
}
