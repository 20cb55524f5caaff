import { ChevronRight } from '@/design-system/icons/ChevronRight'
import { Colors, FontSize } from '@/design-system/theme/tokens'

/** The end of a row that leads on. */
export const ChevronTrailing = () => (
  <ChevronRight width={FontSize.MS} height={FontSize.MS} color={Colors.grey_05} />
)
