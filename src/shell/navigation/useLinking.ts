import { useEffect, useState } from 'react'
import { device } from '@/platform/device'
import { MyLinking } from '@/shell/links/MyLinking'
import { settleOpeningAddress } from '@/shell/links/openingAddress'
import { createBrowserLinking } from './browserAddress'

const isBrowser = device.os === 'web'

function createLinking() {
  if (!isBrowser) return MyLinking.linking
  settleOpeningAddress()
  return createBrowserLinking()
}

/** How the navigation container finds screens by links and addresses. */
export function useLinking() {
  const [linking] = useState(createLinking)
  // Only a failure takes the navigator away. The screen that failed must not be the next one to open.
  useEffect(() => (isBrowser ? () => window.history.replaceState(null, '', '/') : undefined), [])
  return linking
}
