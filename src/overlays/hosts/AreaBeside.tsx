import { Platform, Pressable, type PressableProps } from 'react-native'
import { translate } from '@/design-system/text/translate'

type Props = Omit<PressableProps, 'onPress'> & { onPress?: () => void }

/**
 * The area beside an overlay. A press on it closes the overlay, unless `onPress` is undefined. The screen
 * readers of phones present it as a button. In a browser the Escape key closes overlays instead.
 */
export const AreaBeside = (props: Props) =>
  Platform.OS === 'web' ? (
    <Pressable {...props} tabIndex={-1} />
  ) : (
    <Pressable
      {...props}
      accessible={Boolean(props.onPress)}
      // On Android, a `Pressable` that is not `accessible` would still be read out as a button.
      aria-hidden={!props.onPress}
      accessibilityRole="button"
      accessibilityLabel={translate('general.close')}
      // Without this, VoiceOver taps the centre of the area, which the overlay may cover.
      onAccessibilityTap={props.onPress}
    />
  )
