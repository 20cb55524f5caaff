import { useNavigation, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { useStores } from '@/foundation/state/useStores'
import { createAttachmentIntake } from './createAttachmentIntake'

const PICKERS = ['inAppCamera', 'galleryMedia']

/** Adds files to the next question, also from the camera and gallery screens. */
export function useAttachmentIntake() {
  const { aiChatbotStore: store } = useStores()
  const [intake] = useState(() => createAttachmentIntake(store))
  const navigation = useNavigation()
  const { key } = useRoute()

  // All mounted screens receive these events, and the camera or the gallery may still be in front. Only the
  // screen directly below, which has opened them, reacts.
  const isMeant = () =>
    navigation.getState()?.routes.findLast(({ name }) => !PICKERS.includes(name))?.key === key
  useEventEmitter('inAppCameraMedia', (capture) => isMeant() && intake.takeCapture(capture))
  useEventEmitter('selectMediaPhoto', (pictures) => isMeant() && intake.takePictures(pictures))
  return intake
}
