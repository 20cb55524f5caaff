import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { FeedExpirationBar } from './FeedExpirationBar'

type FeedExpireDateProps = { startDate?: string; endDate?: string; isPublished: boolean }

/** Tells in a list when a post is published or expires. */
export const FeedExpireDate = ({ startDate, endDate, isPublished }: FeedExpireDateProps) => (
  <FeedExpirationBar
    start={startDate}
    end={endDate}
    isPublished={isPublished}
    isFeedScreen
    isHandleStatus
    style={styles.bar}
    textStyle={styles.text}
  />
)

const styles = StyleSheet.create({
  bar: { marginHorizontal: Spacing.L, marginBottom: Spacing.M, justifyContent: 'center' },
  // As wide as the sentence. Phones ignore `flexBasis: 'auto'` beside the bar's own `flex: 1`.
  text: { flex: -1 },
})
