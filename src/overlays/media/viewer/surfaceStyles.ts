import type { ViewStyle } from 'react-native'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'

export const BACKGROUND = '#303030'
export const BACKGROUND_PULLED = 'rgba(0, 0, 0, 0.3)'

export const layers = {
  fill: absoluteFill,
  root: { ...absoluteFill, overflow: 'hidden', touchAction: 'none', userSelect: 'none' } as ViewStyle,
  background: { ...absoluteFill, backgroundColor: BACKGROUND } as ViewStyle,
  page: {
    position: 'absolute',
    top: 0,
    width: deviceWidth,
    height: deviceHeight,
    justifyContent: 'center',
  } as ViewStyle,
  controls: { position: 'absolute', top: 0, right: 0, left: 0 } as ViewStyle,
}
