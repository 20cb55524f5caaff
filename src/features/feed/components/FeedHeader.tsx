import { memo } from 'react'
import { View } from 'react-native'
import { TextButton } from '@/design-system/buttons/TextButton'
import { Touchable, type TouchableProps } from '@/design-system/buttons/Touchable'
import { ChevronLeft } from '@/design-system/icons/ChevronLeft'
import { Group } from '@/design-system/icons/Group'
import { MoreOptionIcon } from '@/design-system/icons/MoreOptionIcon'
import { PinFillIcon } from '@/design-system/icons/PinFillIcon'
import { Public } from '@/design-system/icons/Public'
import { keepsFocus } from '@/design-system/inputs/keepsFocus'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { useTranslateIn } from '@/design-system/text/useTranslateIn'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontFamily, FontSize, Spacing, variantStyle } from '@/design-system/theme/tokens'
import { useMinuteOfReturn } from '@/foundation/hooks/useMinuteOfReturn'
import { stepBack } from '@/foundation/navigation/stepBack'
import { dayjs } from '@/i18n/dayjs'
import type { TextKey } from '@/i18n/textKeys'
import { type FeedItem, type GroupRoleId, USER_WALL_CATEGORY } from '../model/FeedItem'
import { feedStyles } from './feedStyles'

export type FeedHeaderProps = {
  author: FeedItem['author']
  group: FeedItem['group']
  authorGroupRole?: GroupRoleId
  createdTime: FeedItem['createdAt']
  /** Shows where the post was published. */
  isShowDestination?: boolean
  isFromUserWall?: boolean
  enableGoback?: boolean
  enableOtherAction?: boolean
  isPinned?: boolean
  /** The language of the role tag. Defaults to the app's language. */
  lang?: string
  onGoback?: () => void
  onPressAuthor?: () => void
  onPressGroup?: () => void
  onPressOtherAction?: () => void
}

const ROLE_TAGS: Partial<Record<GroupRoleId, TextKey>> = {
  ADMIN: 'orvex.group.admin',
  EXPERT: 'orvex.group.expert',
}

/** The back button of the post detail screen, also while the post is loading. */
export const PostBack = ({ style, onPress }: Pick<TouchableProps, 'style' | 'onPress'>) => (
  <Touchable
    hitSlop={backReach}
    testID="post-back"
    accessibilityLabel={translate('general.back')}
    style={style}
    onPress={onPress && ((event) => stepBack(() => onPress(event)))}
  >
    <ChevronLeft color={Colors.black_03} />
  </Touchable>
)

/** The author of a post, with its destination and time. */
export const FeedHeader = memo(function FeedHeader(props: FeedHeaderProps) {
  useMinuteOfReturn()
  const { primary, primary_2 } = useTheme()
  const { author, group, authorGroupRole, lang, isFromUserWall } = props
  const translateShown = useTranslateIn(lang)
  const roleTag = group.categoryId !== USER_WALL_CATEGORY && authorGroupRole && ROLE_TAGS[authorGroupRole]
  const Destination = isFromUserWall ? Public : Group
  return (
    <View style={styles.row}>
      <View style={styles.leading}>
        {props.enableGoback ? <PostBack style={styles.back} onPress={props.onGoback} /> : null}
        <UserAvatar
          pressable
          source={{ uri: author.avatar }}
          accessibilityLabel={author.displayName}
          onPress={props.onPressAuthor}
        />
      </View>

      <View style={styles.middle}>
        <TextButton
          label={author.displayName}
          hitSlop={nameReach}
          style={styles.text}
          labelStyle={styles.name}
          onPress={props.onPressAuthor}
        />
        {props.isShowDestination ? (
          <View style={styles.destination}>
            <TextButton
              label={group.name}
              hitSlop={groupReach}
              style={styles.text}
              labelStyle={styles.group}
              onPress={props.onPressGroup}
            />
            <BaseText textColor={Colors.grey_04} style={styles.bullet}>
              •
            </BaseText>
            <Destination width={12} color={Colors.grey_04} />
          </View>
        ) : null}
        <View style={styles.line}>
          {roleTag ? (
            <View style={[feedStyles.role, { backgroundColor: primary_2 }]}>
              <BaseText fontStyle="medium" textColor={primary}>
                {translateShown(roleTag).trim()}
              </BaseText>
            </View>
          ) : null}
          <BaseText textColor={Colors.grey_04}>
            {props.createdTime ? dayjs(props.createdTime).fromNow() : ''}
          </BaseText>
        </View>
      </View>

      <View {...keepsFocus} style={styles.trailing}>
        {props.isPinned ? <PinFillIcon width={20} color={Colors.grey_04} testID="post-pinned" /> : null}
        {props.enableOtherAction ? (
          <Touchable
            hitSlop={10}
            testID="post-actions"
            accessibilityLabel={translate('general.more')}
            onPress={props.onPressOtherAction}
          >
            <MoreOptionIcon color={Colors.grey_04} />
          </Touchable>
        ) : null}
      </View>
    </View>
  )
})

// Together with the icon, a touch target of 44 points.
const backReach = { left: 18, right: 16, top: 14, bottom: 14 }
// The lines are close together, so the touch targets must not overlap.
const nameReach = { top: 4, right: 20 }
const groupReach = { bottom: 4, right: 20 }

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.XS, marginHorizontal: Spacing.L, marginBottom: Spacing.XS },
  leading: { flexDirection: 'row', alignItems: 'center' },
  back: { marginRight: Spacing.L },
  middle: { flex: 1, justifyContent: 'center' },
  text: { alignSelf: 'flex-start', flexShrink: 1, maxWidth: '100%' },
  name: { color: Colors.black_03, fontFamily: FontFamily.semiBold, fontWeight: '600' },
  destination: { flexDirection: 'row', alignItems: 'center', marginVertical: Spacing.XXXS },
  group: { ...variantStyle.body2, color: Colors.placeholder },
  bullet: { marginHorizontal: Spacing.XXS, fontSize: FontSize.S },
  line: { flexDirection: 'row', alignItems: 'center' },
  trailing: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: Spacing.L },
})
