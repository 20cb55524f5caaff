import { BaseText } from '@/design-system/text/BaseText'

const STAR = '*'

/** After the title of a field that must be filled. */
export const RequiredStar = () => (
  <BaseText variant="subtitle2" status="error">
    {STAR}
  </BaseText>
)
