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

/** The `linking` option of the navigation container, which maps links and URLs to screens. */
export function useLinking() {
  const [linking] = useState(createLinking)
  // The navigator unmounts only after an error. Reset the URL, so that the failed screen does not open again.
  useEffect(() => (isBrowser ? () => window.history.replaceState(null, '', '/') : undefined), [])
  return linking
}
