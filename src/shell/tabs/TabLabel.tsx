import { BaseText } from '@/design-system/text/BaseText'
import { fittedSize } from '@/design-system/theme/scaling'
import { FontSize, Spacing } from '@/design-system/theme/tokens'
import { fitText } from './fitText'

/** Small enough for most names, so that those beside each other look alike. */
const SIZE = Math.max(FontSize.S, fittedSize(11))

type TabLabelProps = { text: string; width: number; color: string; fontStyle?: 'semi-bold' }

/**
 * One line under an icon of the bar. A long name grows a little smaller before it touches its neighbour or is cut off.
 */
export const TabLabel = ({ text, width, color, fontStyle }: TabLabelProps) => (
  <BaseText
    numberOfLines={1}
    adjustsFontSizeToFit
    minimumFontScale={0.9}
    fontStyle={fontStyle}
    textColor={color}
    style={[
      { width, maxWidth: width, fontSize: SIZE, textAlign: 'center' },
      fitText(text, width - Spacing.XXS, SIZE),
    ]}
  >
    {text}
  </BaseText>
)
