import { Touchable } from '@/design-system/buttons/Touchable'
import { ChatIcon } from '@/design-system/icons/ChatIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

const reach = { top: 12, bottom: 12, left: 10, right: 20 }

type CommentCountProps = {
  count: number
  /** The color of the icon and the number. By default they differ. */
  color?: string
  onPress?: () => void
}

/** The number of entries in the history of a request. */
export const CommentCount = ({ count, color, onPress }: CommentCountProps) => (
  <Touchable
    testID="work-comment-count"
    disabled={!onPress}
    hitSlop={reach}
    style={styles.group}
    onPress={() => onPress?.()}
  >
    <ChatIcon color={color ?? Colors.grey_06} />
    <BaseText variant="body1" textColor={color ?? Colors.placeholder}>
      {count}
    </BaseText>
  </Touchable>
)

const styles = StyleSheet.create({
  group: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
})
