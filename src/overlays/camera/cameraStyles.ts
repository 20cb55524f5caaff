import { Colors } from '@/design-system/theme/tokens'

const round = (size: number) =>
  ({
    alignItems: 'center',
    justifyContent: 'center',
    width: size,
    height: size,
    borderRadius: size / 2,
  }) as const

/** Shared by the live view and the preview of the camera screen. */
export const roundButton = { ...round(44), backgroundColor: Colors.white_07 }
export const shutterRing = { ...round(76), borderWidth: 4, borderColor: Colors.white_01 }
export const playSign = { ...round(64), backgroundColor: Colors.white_07 }
/** White at 20 % opacity. */
export const FAINT_WHITE = '#FFFFFF33'
