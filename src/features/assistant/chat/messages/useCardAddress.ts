import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import type { UserAttachmentItem } from '../../model/AiChatbotModel'
import { AiChatbotServices } from '../../services/AiChatbotServices'

/** Where a card finds its file: on the device, or behind an address that the server gives for a short while. */
export function useCardAddress({ uri, attachmentId }: UserAttachmentItem) {
  const navigation = useNavigation()
  const [address, setAddress] = useState(uri || undefined)
  const isDrawn = useRef(false)
  useEffect(() => {
    isDrawn.current = true
    return () => {
      isDrawn.current = false
    }
  }, [])

  const requestView = async () =>
    attachmentId ? AiChatbotServices.getAttachmentViewUrl(attachmentId) : undefined
  return {
    address,
    setAddress,
    requestView,
    /** For what opens on the screen: nothing after a failure, and when the person has gone on meanwhile. */
    async fetchView() {
      const view = await requestView().catch(() => undefined)
      return isDrawn.current && navigation.isFocused() ? view : undefined
    },
  }
}
