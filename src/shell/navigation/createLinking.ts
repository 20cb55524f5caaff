import { device } from '@/platform/device'
import { MyLinking } from '@/shell/links/MyLinking'
import { settleOpeningAddress } from '@/shell/links/openingAddress'
import { createBrowserLinking } from './browserAddress'

export function createLinking() {
  if (device.os !== 'web') return MyLinking.linking
  settleOpeningAddress()
  return createBrowserLinking()
}
