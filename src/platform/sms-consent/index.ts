import { showAlert } from '@/platform/alert'
import { push } from '@/platform/push'
import type { ListenForSms } from './types'

/** A browser gets text messages as push messages of this title. */
const SMS = 'SMS'

export const listenForSms: ListenForSms = (listener) => {
  let isListening = true
  const unsubscribe = push.onMessage(({ notification }) => {
    const text = notification?.title === SMS && notification.body
    if (!text) return
    const allow = () => {
      if (isListening) listener(text)
    }
    showAlert('Allow zuRidor to read this message and enter the code?', text, [
      { text: 'Deny', style: 'cancel' },
      { text: 'Allow', onPress: allow },
    ])
  })
  return () => {
    isListening = false
    unsubscribe()
  }
}
