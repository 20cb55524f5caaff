import type { ViewStyle } from 'react-native'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { EMOJI_SIZE, EMOJI_SPACING } from './emojiPanel'
import { SIDE } from './hitRanges'

const NAME_OVERHANG = 40

// In a browser, DOM elements use these styles too, so they contain only CSS properties.
export const panelStyles = {
  panel: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none', transformOrigin: 'left bottom' },
  shape: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    borderRadius: 42,
    backgroundColor: Colors.white_01,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.08), 0 6px 20px rgba(0, 0, 0, 0.14)',
  },
  row: {
    display: 'flex',
    flexDirection: 'row',
    gap: EMOJI_SPACING,
    paddingTop: Spacing.XXS,
    paddingRight: SIDE,
    paddingBottom: Spacing.XXS,
    paddingLeft: SIDE,
  },
  item: { position: 'relative', width: EMOJI_SIZE, height: EMOJI_SIZE },
  strip: { width: EMOJI_SIZE, height: EMOJI_SIZE, overflow: 'hidden' },
  nameBox: {
    display: 'flex',
    flexDirection: 'column',
    position: 'absolute',
    top: 0,
    right: -NAME_OVERHANG,
    left: -NAME_OVERHANG,
    alignItems: 'center',
    opacity: 0,
  },
  name: {
    paddingTop: 6,
    paddingRight: Spacing.M,
    paddingBottom: 6,
    paddingLeft: Spacing.M,
    borderRadius: 20,
    backgroundColor: Colors.black_01,
  },
} satisfies Record<string, ViewStyle>
