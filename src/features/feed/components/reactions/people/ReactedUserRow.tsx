import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { Touchable } from '@/design-system/buttons/Touchable'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { push } from '@/foundation/navigation/navigationService'
import type { ReactedUser } from '../../../api/serverRecords'
import { RenderEmojiSVG } from '../RenderEmojiSVG'

/** A user who has reacted, with the reaction on the avatar. */
export const ReactedUserRow = memo(function ReactedUserRow({
  user,
  isFirst,
}: {
  user: ReactedUser
  isFirst: boolean
}) {
  const { avatar, domain, displayName, title, department, reactIcon } = user
  return (
    <Touchable
      testID="reacted-user"
      onPress={() => push('userDetail', { domain })}
      style={[styles.row, isFirst && styles.first]}
    >
      <View>
        <UserAvatar source={{ uri: avatar }} size={45} />
        <View style={styles.badge}>
          <RenderEmojiSVG emoji={reactIcon} background size={12} padding={8} />
        </View>
      </View>
      <View style={styles.texts}>
        <BaseText variant="subtitle2" fontStyle="medium" numberOfLines={1}>
          {displayName}
        </BaseText>
        {[title, department].map((text, line) =>
          text ? (
            <BaseText key={line} textColor={Colors.grey_05} numberOfLines={1}>
              {text}
            </BaseText>
          ) : null,
        )}
      </View>
    </Touchable>
  )
}, isEqual)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacing.XS },
  first: { paddingTop: Spacing.L },
  badge: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    padding: Spacing.XXXS,
    borderRadius: Radius.M,
    backgroundColor: Colors.white_01,
  },
  texts: { flex: 1, marginLeft: Spacing.S },
})
