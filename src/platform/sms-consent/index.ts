import { showAlert } from '@/platform/alert'
import { push } from '@/platform/push'
import type { ListenForSms } from './types'

/** In a browser, push messages with this title stand in for text messages. */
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
