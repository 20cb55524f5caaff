import { StatusBar as SystemStatusBar } from 'react-native'
import type { StatusBarComponent } from './types'

export const StatusBar: StatusBarComponent = SystemStatusBar
