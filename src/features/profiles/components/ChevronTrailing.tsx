import { ChevronRight } from '@/design-system/icons/ChevronRight'
import { Colors, FontSize } from '@/design-system/theme/tokens'

/** The chevron at the end of a row that opens another screen. */
export const ChevronTrailing = () => (
  <ChevronRight width={FontSize.MS} height={FontSize.MS} color={Colors.grey_05} />
)
