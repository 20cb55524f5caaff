import { onlineManager } from '@tanstack/react-query'
import { useEffect } from 'react'
import { Colors } from '@/design-system/theme/tokens'
import { showSnackBar } from '@/overlays/hosts/calls'
import { runAfterInteractions } from '@/platform/interactions'
import { network } from '@/platform/network'

let wasLost = false

function tellPerson(isConnected: boolean) {
  if (!isConnected) {
    wasLost = true
    showSnackBar({ txMessage: 'general.internetOff', icon: 'WifiOff', iconColor: Colors.white_01 })
  } else if (wasLost) {
    wasLost = false
    showSnackBar({ txMessage: 'general.internetRestored', icon: 'Wifi', iconColor: Colors.green_03 })
  }
}

/** Tells the person and the query cache whether the device is connected; not knowing counts as offline. */
export function useConnectivity() {
  useEffect(() => {
    onlineManager.setEventListener((setOnline) =>
      network.subscribe((report) => {
        const isConnected = report === true
        // At the start the splash would still cover the message.
        runAfterInteractions(() => tellPerson(isConnected))
        setOnline(isConnected)
      }),
    )
  }, [])
}
