import { observer } from 'mobx-react-lite'
import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { images } from '@/design-system/assets/images'
import { SizedBox } from '@/design-system/buttons/SizedBox'
import { Group } from '@/design-system/icons/Group'
import { Public } from '@/design-system/icons/Public'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { CreatingFeedBanner, PostStatusBox } from '@/features/feed/components'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import SmartImage from '@/overlays/media/SmartImage'
import type { GroupRecord } from '../../model/GroupRecord'
import { GroupMembership } from './GroupMembership'
import { GroupPlugins } from './GroupPlugins'
import { groupHeaderSizes } from './groupHeaderSizes'

type Props = { groupData: GroupRecord; isCreatingFeed: boolean; onOpenPostFormModal: () => void }

/** In a private group only administrators may post, in a public group every user with the permission. */
export const mayPost = ({ privacy, userEnablePost, listAdminId }: GroupRecord, userId?: string) =>
  privacy === 'PUBLIC' ? userEnablePost : !!userId && listAdminId.includes(userId)

/** The header above the posts of a group: cover, name, membership and links to the group's other screens. */
export const GroupDetailHeader = memo(
  observer(function GroupDetailHeader({ groupData, isCreatingFeed, onOpenPostFormModal }: Props) {
    useLanguage()
    const { selfUserId, avatar, displayName } = useStores().userStore
    const isPublic = groupData.privacy === 'PUBLIC'
    const PrivacyIcon = isPublic ? Public : Group
    const privacy = translate(isPublic ? 'orvex.group.publicGroup' : 'orvex.group.privateGroup')
    return (
      <View>
        <View style={styles.top}>
          <SmartImage
            source={{ uri: groupData.cover }}
            assetPlaceholder={images.lifeAtOrvexBackground}
            imageStyle={styles.cover}
          />
          <View style={styles.body}>
            <View style={styles.avatar}>
              <SmartImage
                source={{ uri: groupData.avatar }}
                assetPlaceholder={images.avatar}
                imageStyle={styles.picture}
              />
            </View>
            <BaseText variant="h3" fontStyle="medium" numberOfLines={3}>
              {groupData.name}
            </BaseText>
            <View style={styles.privacy}>
              <PrivacyIcon width={16} height={16} color={Colors.grey_05} />
              <BaseText variant="body1" textColor={Colors.grey_05}>
                {`${privacy} • ${groupData.totalMember ?? 0}`}
              </BaseText>
            </View>
            <SizedBox height={Spacing.L} />
            <GroupMembership group={groupData} />
          </View>
          <SizedBox height={Spacing.M} />
          <GroupPlugins group={groupData} />
          <SizedBox height={Spacing.M} />
        </View>
        {mayPost(groupData, selfUserId) ? (
          <PostStatusBox avatar={avatar} displayName={displayName} onPress={onOpenPostFormModal} />
        ) : null}
        <CreatingFeedBanner isShown={isCreatingFeed} />
        <SizedBox height={Spacing.XS} />
      </View>
    )
  }),
  isEqual,
)

const { cover, avatar } = groupHeaderSizes

const styles = StyleSheet.create({
  top: { backgroundColor: Colors.white_01 },
  cover: { width: deviceWidth, height: cover },
  body: { paddingHorizontal: Spacing.L },
  avatar: {
    width: avatar,
    height: avatar,
    marginTop: -avatar / 2,
    borderRadius: avatar / 2,
    borderWidth: 4,
    borderColor: Colors.white_01,
    backgroundColor: Colors.white_01,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
  privacy: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
})
