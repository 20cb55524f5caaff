import { View } from 'react-native'
import { TextButton } from '@/design-system/buttons/TextButton'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Radius, Spacing, variantStyle } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'
import type { FeedPerson, GroupRoleId } from '../../../model/FeedItem'

type Props = {
  author: FeedPerson
  /** The author's role in the post's group. */
  role?: GroupRoleId
  isUserWallFeed: boolean
  onPress: () => void
  onLongPress: () => void
}

const BADGES: Partial<Record<GroupRoleId, TextKey>> = {
  EXPERT: 'orvex.group.expert',
  ADMIN: 'orvex.group.admin',
}

/** The author of a comment. */
export function CommentAuthorProfile({ author, role, isUserWallFeed, onPress, onLongPress }: Props) {
  const badge = isUserWallFeed || !role ? undefined : BADGES[role]
  return (
    <View>
      <View style={styles.line}>
        <TextButton
          label={author.displayName}
          hitSlop={nameReach}
          style={styles.name}
          labelStyle={styles.nameText}
          onPress={onPress}
          onLongPress={onLongPress}
        />
        {badge ? (
          <View style={styles.badge}>
            <BaseText fontStyle="medium" textColor={Colors.orange_01} style={styles.badgeText}>
              {translate(badge).trim()}
            </BaseText>
          </View>
        ) : null}
      </View>
      <BaseText textColor={Colors.grey_05} numberOfLines={1}>
        {[author.title, author.department].filter(Boolean).join(' • ')}
      </BaseText>
    </View>
  )
}

const nameReach = { top: 4 }

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XS },
  name: { flexShrink: 1 },
  nameText: { ...variantStyle.subtitle2, color: Colors.black_03 },
  badge: { paddingHorizontal: Spacing.XXS, borderRadius: Radius.XS, backgroundColor: Colors.orange_08 },
  badgeText: { fontSize: FontSize.S },
})
