import { BaseText } from '@/design-system/text/BaseText'
import { Spacing } from '@/design-system/theme/tokens'
import { fitText } from './fitText'

type TabLabelProps = { text: string; width: number; color: string; fontStyle?: 'semi-bold' }

/**
 * One line under an icon of the bar. A long name grows a little smaller before it touches its neighbour or is cut off.
 */
export const TabLabel = ({ text, width, color, fontStyle }: TabLabelProps) => (
  <BaseText
    numberOfLines={1}
    adjustsFontSizeToFit
    minimumFontScale={0.8}
    fontStyle={fontStyle}
    textColor={color}
    style={[{ width, maxWidth: width, textAlign: 'center' }, fitText(text, width - Spacing.XXS)]}
  >
    {text}
  </BaseText>
)
