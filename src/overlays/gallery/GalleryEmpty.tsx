import { observer } from 'mobx-react-lite'
import { View } from 'react-native'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { Button } from '@/design-system/buttons/Button'
import { BaseErrorView } from '@/design-system/feedback/BaseErrorView'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { useController } from './galleryState'

type Props = { onRetry?: () => void }

/** For an empty gallery: a link to the system settings without access, or a retry button after a failure. */
export const GalleryEmpty = observer(function GalleryEmpty({ onRetry }: Props) {
  const { hasReadPermission, mediaPhotoStatus, gotoSettings } = useController()
  // An empty gallery with limited access: the user has shared no picture with the app.
  const isReadable = mediaPhotoStatus === 'granted' || (mediaPhotoStatus === 'limited' && onRetry)
  if (!hasReadPermission || isReadable) {
    return onRetry ? <BaseErrorView txPrimaryBtnLabel="general.tryAgain" onPrimaryBtnPress={onRetry} /> : null
  }
  return (
    <View style={styles.root}>
      <LottieView source={lotties.mediaPermission} autoPlay loop style={animation} />
      <BaseText variant="body1" multilangKey="general.permissions.mediaImmediate" style={styles.text} />
      <View style={styles.button}>
        <Button multilangLabel="general.openSettings" onPress={gotoSettings} />
      </View>
    </View>
  )
})

const animation = { width: 150, height: 150 }

const styles = StyleSheet.create({
  root: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: Spacing.L, padding: Spacing.L },
  text: { textAlign: 'center' },
  button: { flexDirection: 'row', width: deviceWidth / 2 },
})
