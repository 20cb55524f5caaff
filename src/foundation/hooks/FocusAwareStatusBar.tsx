import { useIsFocused } from '@react-navigation/native'
import { memo } from 'react'
import { StatusBar } from '@/platform/status-bar'
import type { StatusBarProps } from '@/platform/status-bar/types'

/** A status bar that applies only while its screen is focused. */
export const FocusAwareStatusBar = memo(function FocusAwareStatusBar(props: StatusBarProps) {
  return useIsFocused() ? <StatusBar {...props} /> : null
})
