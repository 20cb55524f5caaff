import { useEffect } from 'react'
import { View } from 'react-native'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { Button } from '@/design-system/buttons/Button'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { responsiveHeight } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { FontFamily, FontSize, Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { splash } from '@/platform/splash'
import { errorStyles } from './errorStyles'
import { ScreenRootView } from './ScreenRootView'

/**
 * Replaces the whole app after a render error. Does not show the offline view, which would hide the Back
 * button.
 */
export function ErrorBoundaryView({ resetError }: { resetError: () => void }) {
  useEffect(() => {
    // An error before the first screen would otherwise leave the splash screen in front.
    splash.hide().catch(() => undefined)
  }, [])
  return (
    <ScreenRootView showInternetOffScreen={false}>
      <View style={styles.content}>
        <LottieView source={lotties.errorBoundary} autoPlay loop style={styles.animation} />
        {/* Trimmed, because the translation ends with a space that would shift the centred word. */}
        <BaseText style={styles.title}>{translate('general.oops').trim()}</BaseText>
        <BaseText variant="body1" multilangKey="general.messageBoundaryError" style={styles.message} />
        <Button multilangLabel="general.back" style={errorStyles.button} onPress={() => resetError()} />
      </View>
    </ScreenRootView>
  )
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    paddingTop: responsiveHeight(70),
    paddingHorizontal: Spacing.XXL,
  },
  animation: { width: deviceWidth * 0.6, height: deviceWidth * 0.6 },
  title: {
    fontFamily: FontFamily.light,
    fontSize: FontSize.XXL,
    lineHeight: 36,
    fontWeight: '200',
    letterSpacing: 5,
    textAlign: 'center',
  },
  message: { textAlign: 'center', marginTop: Spacing.XS, marginBottom: Spacing.XXL },
})
