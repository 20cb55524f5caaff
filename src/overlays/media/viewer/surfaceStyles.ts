import type { ViewStyle } from 'react-native'
import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'

export const BACKGROUND = '#303030'
export const BACKGROUND_PULLED = 'rgba(0, 0, 0, 0.3)'

const fill: ViewStyle = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 }

// Plain styles: animated views take no others.
export const layers = {
  fill,
  root: { ...fill, overflow: 'hidden', touchAction: 'none', userSelect: 'none' } as ViewStyle,
  background: { ...fill, backgroundColor: BACKGROUND } as ViewStyle,
  page: {
    position: 'absolute',
    top: 0,
    width: deviceWidth,
    height: deviceHeight,
    justifyContent: 'center',
  } as ViewStyle,
  controls: { position: 'absolute', top: 0, right: 0, left: 0 } as ViewStyle,
}
