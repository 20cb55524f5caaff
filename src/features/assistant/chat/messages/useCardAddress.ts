import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import type { UserAttachmentItem } from '../../model/AiChatbotModel'
import { AiChatbotServices } from '../../services/AiChatbotServices'

/** Holds the URL of an attached file: a file on the device, or a temporary URL from the server. */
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
    /**
     * Requests the URL to show the file. Returns undefined if the request fails or the user has left the
     * screen.
     */
    async fetchView() {
      const view = await requestView().catch(() => undefined)
      return isDrawn.current && navigation.isFocused() ? view : undefined
    },
  }
}
