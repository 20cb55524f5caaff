import { BaseText } from '@/design-system/text/BaseText'

const STAR = '*'

/** Follows the title of a required field. */
export const RequiredStar = () => (
  <BaseText variant="subtitle2" status="error">
    {STAR}
  </BaseText>
)
