import { startSmsHandling } from '@eabdullazyanov/react-native-sms-user-consent'
import { Platform } from 'react-native'
import type { ListenForSms } from './types'

export const listenForSms: ListenForSms = (listener) => {
  if (Platform.OS !== 'android') return () => {}
  return startSmsHandling((event) => {
    if (event?.sms) listener(event.sms)
  })
}
