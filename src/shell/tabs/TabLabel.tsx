import { BaseText } from '@/design-system/text/BaseText'
import { fittedSize } from '@/design-system/theme/scaling'
import { FontSize, Spacing } from '@/design-system/theme/tokens'
import { fitText } from './fitText'

/** Small enough for most names, so that neighbouring labels have the same size. */
const SIZE = Math.max(FontSize.S, fittedSize(11))

type TabLabelProps = { text: string; width: number; color: string; fontStyle?: 'semi-bold' }

/**
 * The label below an icon of the tab bar. A long name gets a slightly smaller font before it is truncated.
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
