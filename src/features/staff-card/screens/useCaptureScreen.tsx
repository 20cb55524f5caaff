import { useNavigation } from '@react-navigation/native'
import { useEffect, useLayoutEffect } from 'react'
import { showActionSheet } from '@/overlays/hosts/calls'
import type { Capture } from '../components/camera/capture'
import { HeaderTextButton } from '../components/HeaderTextButton'
import type { AnyNavigation } from './staffCardRoutes'

/** Lets users see themselves before the first frame is processed. */
const ARMED_AFTER_MS = 2000

/** Common behaviour of both camera screens: the cancel button, the delayed start and the reset on unmount. */
export function useCaptureScreen({ store }: Capture) {
  const navigation = useNavigation<AnyNavigation>()

  useLayoutEffect(() => {
    const askToLeave = () =>
      showActionSheet({
        txMessage: 'staffCard.cancelEnrollmentProcess',
        txLabelConfirm: 'general.yesImSure',
        txLabelCancel: 'general.no',
        onConfirm: () => {
          if (navigation.isFocused()) navigation.goBack()
        },
      })
    navigation.setOptions({ headerLeft: () => <HeaderTextButton onPress={askToLeave} /> })
  }, [navigation])

  useEffect(() => {
    const around = navigation.getParent()
    around?.setOptions({ gestureEnabled: false })
    const arming = setTimeout(() => store.setProcessStatus('ready'), ARMED_AFTER_MS)
    return () => {
      clearTimeout(arming)
      around?.setOptions({ gestureEnabled: true })
      store.resetFaceEnrollmentProcess()
    }
  }, [navigation, store])
}
