import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { LockIcon } from '@/design-system/icons/LockIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { fittedSize, responsiveHeight, responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, FontSize, Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { navigate } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import type { TextKey } from '@/i18n/textKeys'
import { CoverAndBannerImage } from '../../components/CoverAndBannerImage'
import { HeaderUserDetailSke } from '../../components/HeaderUserDetailSke'
import { wallOf } from '../wall/wallOf'
import { ContactChannels } from './ContactChannels'
import { ProfileFacts } from './ProfileFacts'
import { useUserDetailController } from './useUserDetailController'

const PrivacyLock = () => <LockIcon width={18} height={18} color={useTheme().primary} />

const Pill = ({ label, onPress }: { label: TextKey; onPress: () => void }) => (
  <Touchable style={styles.pill} hitSlop={4} onPress={onPress}>
    <BaseText variant="subtitle2" textColor={Colors.black_03} multilangKey={label} />
  </Touchable>
)

const PrivacyButton = () => (
  <Button
    outline
    wrapContent
    outlineColor={useTheme().primary}
    multilangLabel="profile.privacySettings"
    Leading={PrivacyLock}
    style={[styles.privacy, { backgroundColor: useTheme().primary_1 }]}
    labelStyle={styles.privacyLabel}
    onPress={() => navigate('privacy')}
  />
)

type Props = { isShowSkeleton: boolean; onConnect: () => void }

/** The profile's pictures, name, contact buttons and facts. */
export const HeaderUserDetail = observer(function HeaderUserDetail({ isShowSkeleton, onConnect }: Props) {
  const { userStore } = useStores()
  const { profile, isGuest, isConnectingUser } = useUserDetailController()
  if (!profile) return isShowSkeleton ? <HeaderUserDetailSke /> : null

  // On the user's own profile, take the pictures from the store: they change as soon as an upload is done.
  const pictures = isGuest ? profile : userStore.profile
  return (
    <View style={styles.header}>
      <CoverAndBannerImage
        isAvatarOverflow
        avatarDirection="left"
        allowEdit={!isGuest}
        avatar={pictures?.avatar}
        coverPhoto={pictures?.coverPhoto}
        changing={userStore.changingPicture}
        onEdit={userStore.onChangeAvatarAndCover}
        removePhoto={userStore.removeAvatarAndCover}
      />
      <View style={styles.action}>
        {isGuest ? (
          <Button.Connect
            isConnected={profile.isConnected === true}
            isLoading={isConnectingUser}
            onPress={onConnect}
          />
        ) : (
          <PrivacyButton />
        )}
      </View>
      <View style={styles.name}>
        <BaseText variant="h3" fontStyle="medium" numberOfLines={3}>
          {profile.displayName}
        </BaseText>
        <BaseText variant="subtitle2" textColor={Colors.grey_05} numberOfLines={3}>
          {[profile.title, profile.department].filter(Boolean).join(' • ')}
        </BaseText>
      </View>
      {isGuest && !profile.isSystemAccount ? <ContactChannels /> : null}
      <ProfileFacts />
      <View style={styles.pills}>
        <Pill
          label="profile.userWall.posts"
          onPress={() => navigate('userWall', { domain: profile.domain, ...wallOf(profile) })}
        />
        {isGuest ? null : (
          <Pill
            label="profile.connection.moduleName"
            onPress={() => navigate('connectionList', { userId: profile.userId })}
          />
        )}
      </View>
    </View>
  )
})

const styles = StyleSheet.create({
  header: { paddingBottom: Spacing.L, backgroundColor: Colors.white_01 },
  // Fits beside the avatar, which is 100 wide and has its own camera button.
  action: {
    position: 'absolute',
    right: Spacing.L,
    top: responsiveHeight(187) + Spacing.S,
    maxWidth: deviceWidth - responsiveWidth(100) - 2 * Spacing.L - Spacing.S,
  },
  privacy: {
    minWidth: responsiveWidth(132),
    paddingHorizontal: Spacing.M,
    borderWidth: 0,
  },
  // On a small phone, two lines of the label have to fit beside the avatar.
  privacyLabel: { fontSize: fittedSize(FontSize.MS), lineHeight: 18 },
  name: { marginTop: 47, paddingHorizontal: 16, gap: 4 },
  pills: { flexDirection: 'row', gap: 8, marginTop: Spacing.L, paddingHorizontal: 16 },
  pill: {
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: Spacing.L,
    borderRadius: Radius.L,
    backgroundColor: Colors.white_04,
  },
})
