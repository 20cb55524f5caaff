import { BaseText } from '@/design-system/text/BaseText'
import { Colors } from '@/design-system/theme/tokens'
import { shortenCount } from '../model/shortenCount'

/** How often a post was viewed. */
export const ViewCounter = ({ count }: { count: number }) => (
  <BaseText
    variant="body1"
    fontStyle="medium"
    textColor={Colors.placeholder}
    multilangKey="orvex.post.viewWithCount"
    multilangOptions={{ count, total: shortenCount(count) }}
  />
)
