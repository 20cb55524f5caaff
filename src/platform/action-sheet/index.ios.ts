import { ActionSheetIOS } from 'react-native'
import type { ShowSystemActionSheet } from './types'

export const showSystemActionSheet: ShowSystemActionSheet = (sheet, onChosen) =>
  ActionSheetIOS.showActionSheetWithOptions(sheet, onChosen)
