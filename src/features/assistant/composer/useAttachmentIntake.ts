import { useNavigation, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { useEventEmitter } from '@/foundation/events/useEventEmitter'
import { useStores } from '@/foundation/state/useStores'
import { createAttachmentIntake } from './createAttachmentIntake'

const PICKERS = ['inAppCamera', 'galleryMedia']

/** The ways for files into the tray, and what the camera and the gallery give back. */
export function useAttachmentIntake() {
  const { aiChatbotStore: store } = useStores()
  const [intake] = useState(() => createAttachmentIntake(store))
  const navigation = useNavigation()
  const { key } = useRoute()

  // Everybody hears the camera, which answers while it is still in front, and the gallery: they mean who opened them.
  const isMeant = () =>
    navigation.getState()?.routes.findLast(({ name }) => !PICKERS.includes(name))?.key === key
  useEventEmitter('inAppCameraMedia', (capture) => isMeant() && intake.takeCapture(capture))
  useEventEmitter('selectMediaPhoto', (pictures) => isMeant() && intake.takePictures(pictures))
  return intake
}
