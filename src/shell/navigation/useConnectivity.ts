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

/** Informs the user and the query cache about the connection. An unknown state counts as offline. */
export function useConnectivity() {
  useEffect(() => {
    onlineManager.setEventListener((setOnline) =>
      network.subscribe((report) => {
        const isConnected = report === true
        // During the start, the splash screen would cover the message.
        runAfterInteractions(() => tellPerson(isConnected))
        setOnline(isConnected)
      }),
    )
  }, [])
}
