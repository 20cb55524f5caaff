import { Touchable } from '@/design-system/buttons/Touchable'
import { useRowState } from '@/design-system/lists/useRowState'
import { TextFormatRenderer } from '@/design-system/rich-text/TextFormatRenderer'
import { Colors, FontFamily, FontSize, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'

/** Texts up to this length, in characters, are shown in full. */
const SHORT = 260

/**
 * A rich text that is truncated until it is pressed. `recordId` is the id of the request that contains it.
 */
export function LongText({ text, recordId }: { text: string; recordId: number }) {
  const [isOpen, setIsOpen] = useRowState(recordId, false)
  const open = () => setIsOpen(true)
  const body = (
    <TextFormatRenderer
      text={text}
      isFullDetail={isOpen}
      onSeemore={open}
      contentWidth={deviceWidth - 2 * Spacing.L}
      style={style}
    />
  )
  // When the whole text is visible, the card below handles the press.
  return isOpen || text.length <= SHORT ? (
    body
  ) : (
    <Touchable accessibilityRole="none" activeOpacity={1} onPress={open}>
      {body}
    </Touchable>
  )
}

const style = {
  fontFamily: FontFamily.regular,
  fontSize: FontSize.MS,
  lineHeight: 20,
  color: Colors.black_04,
}
