import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { Touchable } from '@/design-system/buttons/Touchable'
import { CameraAttachment } from '@/design-system/icons/CameraAttachment'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'

export type PostStatusBoxProps = { onPress: () => void; avatar?: string | null; displayName?: string }

/** The name by which the prompt for a new post addresses the user. */
export const firstName = (displayName = '') => displayName.trim().split(/\s+/)[0].replace('.', '')

/** A prompt that opens the screen for a new post. */
export const PostStatusBox = memo(function PostStatusBox({
  onPress,
  avatar,
  displayName,
}: PostStatusBoxProps) {
  return (
    <Touchable testID="post-status-box" style={styles.row} onPress={onPress}>
      <UserAvatar size={36} source={{ uri: avatar }} />
      <BaseText
        variant="subtitle2"
        numberOfLines={1}
        textColor={Colors.placeholder}
        multilangKey="orvex.post.whatIsOnYourMind"
        multilangOptions={{ name: firstName(displayName) }}
        style={styles.text}
      />
      <CameraAttachment width={24} height={24} />
    </Touchable>
  )
}, isEqual)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.M,
    paddingHorizontal: Spacing.L,
    paddingVertical: Spacing.M,
    backgroundColor: Colors.white_01,
  },
  text: { flex: 1 },
})
