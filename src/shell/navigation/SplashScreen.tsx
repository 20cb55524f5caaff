import { Image, View } from 'react-native'
import { images } from '@/design-system/assets/images'
import { MotionView } from '@/design-system/feedback/MotionView'
import { fadeIn } from '@/design-system/feedback/motion'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { TestIDs } from '@/foundation/constants/TestIDs'

const motion = fadeIn(300)

/**
 * Shown after the splash screen of `platform/splash`, with the logo in the same place, until the first route
 * is known.
 */
export const SplashScreen = () => (
  <View testID={TestIDs.splashScreen} style={[styles.screen, { backgroundColor: useTheme().primary }]}>
    <MotionView motion={motion}>
      <Image source={images.logo} style={logo} />
    </MotionView>
  </View>
)

const logo = images.manifest.logo

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
