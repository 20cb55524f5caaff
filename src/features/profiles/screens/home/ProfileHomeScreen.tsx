import { observer } from 'mobx-react-lite'
import { ScrollView, View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { UserAvatar } from '@/design-system/layout/UserAvatar'
import { scrollsToTop } from '@/design-system/lists/scrollsToTop'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { navigate } from '@/foundation/navigation/navigationService'
import { useStores } from '@/foundation/state/useStores'
import { useLanguage } from '@/i18n/useLanguage'
import { Copyright } from './Copyright'
import { FeatureProfile } from './FeatureProfile'

const OwnAvatar = observer(function OwnAvatar() {
  return <UserAvatar source={{ uri: useStores().userStore.avatar }} size={2 * FontSize.XXXL} />
})

/** The signed-in user's name and avatar, with the profile menu below. */
export const ProfileHomeScreen = observer(function ProfileHomeScreen() {
  useLanguage()
  const { displayName = '', selfDomain } = useStores().userStore
  return (
    <ScrollView
      scrollsToTop={scrollsToTop}
      testID={TestIDs.profile.myProfile.screen}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
    >
      <View style={styles.person}>
        <Button.Shortcut
          background="transparent"
          paddingHorizontal={0}
          paddingVertical={8}
          Leading={OwnAvatar}
          title={displayName}
          titleFontStyle="medium"
          subTitle={translate('profile.viewMyProfile')}
          onPress={() => selfDomain && navigate('userDetail', { domain: selfDomain })}
        />
      </View>
      <FeatureProfile />
      <Copyright />
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  page: { gap: Spacing.XS },
  person: { paddingHorizontal: 16, backgroundColor: Colors.white_01 },
})
