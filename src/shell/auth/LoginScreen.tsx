import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { Image, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { images } from '@/design-system/assets/images'
import { Button } from '@/design-system/buttons/Button'
import { LoginFailed } from '@/design-system/feedback/errorViews'
import { FadeLayer } from '@/design-system/feedback/FadeLayer'
import { MotionView } from '@/design-system/feedback/MotionView'
import { fadeIn } from '@/design-system/feedback/motion'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { OrvexLogoIcon } from '@/design-system/icons/OrvexLogoIcon'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'
import { TestIDs } from '@/foundation/constants/TestIDs'
import { useStores } from '@/foundation/state/useStores'
import { identity } from '@/platform/identity'
import { firstScreenIsThere } from '@/shell/navigation/firstScreen'
import { signInRequest } from './signInRequest'

const MARK = deviceWidth * 0.9
const appear = fadeIn(300)

export const LoginScreen = observer(function LoginScreen() {
  const { authStore } = useStores()
  const { primary_1 } = useTheme()
  const { bottom } = useSafeAreaInsets()

  useEffect(() => {
    // If the browser blocks pop-ups, the sign-in opens in place of the app and then returns here with a
    // token.
    const accessToken = identity.takeReturnedToken()
    if (accessToken) authStore.login({ accessToken })
  }, [authStore])

  useEffect(firstScreenIsThere, [])

  const signIn = async () => {
    authStore.setLogging(true)
    try {
      await identity.requestAuthentication(
        signInRequest,
        (accessToken) => authStore.login({ accessToken }),
        () => authStore.logInFailure(),
      )
    } catch {
      authStore.logInFailure()
    }
  }

  return (
    <ScreenRootView showInternetOffScreen={false} testID={TestIDs.login.screen}>
      <MotionView motion={appear} style={styles.screen}>
        <Image source={images.logInBackground} resizeMode="cover" style={picture} />
        <View style={[styles.panel, { paddingBottom: bottom + Spacing.XXL }]}>
          <View style={styles.mark}>
            <OrvexLogoIcon width={MARK} height={MARK} color={primary_1} />
          </View>
          <BaseText
            variant="h1"
            fontStyle="medium"
            multilangKey="general.welComeStarter"
            style={styles.title}
          />
          <BaseText
            variant="body2"
            textColor={Colors.grey_05}
            multilangKey="general.signInToContinueUsingTheApp"
            style={styles.description}
          />
          <Button
            multilangLabel="general.signIn"
            testID={TestIDs.login.btnLogin}
            disabled={authStore.isLogging}
            isLoading={authStore.isLogging}
            style={styles.button}
            onPress={signIn}
          />
        </View>
      </MotionView>
      <FadeLayer isShown={authStore.appState === 'login-failed'}>
        <View style={styles.failure}>
          <LoginFailed onRefresh={authStore.resetLoginError} />
        </View>
      </FadeLayer>
    </ScreenRootView>
  )
})

// The main color of the image, visible until the image has loaded.
const picture = { width: deviceWidth, height: responsiveHeight(330), backgroundColor: '#ff9768' }

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white_01 },
  panel: {
    flex: 1,
    marginTop: -Radius.L,
    paddingTop: deviceHeight * 0.05,
    paddingHorizontal: Spacing.XXL,
    borderTopLeftRadius: Radius.L,
    borderTopRightRadius: Radius.L,
    backgroundColor: Colors.white_01,
    overflow: 'hidden',
  },
  mark: { position: 'absolute', right: -MARK * 0.12, bottom: -MARK * 0.35, pointerEvents: 'none' },
  title: { textAlign: 'center' },
  description: { textAlign: 'center', marginTop: Spacing.XXS },
  button: { marginTop: Spacing.XXXL },
  failure: { flex: 1, backgroundColor: Colors.white_01 },
})
