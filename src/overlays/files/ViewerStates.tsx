import { View } from 'react-native'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import type { TextKey } from '@/i18n/textKeys'

type ErrorProps = { onPress: () => void; txLabel?: TextKey }

/** Says that the file cannot be shown, with a button to retry or to go back. */
export const ErrorComponent = ({ onPress, txLabel = 'general.refresh' }: ErrorProps) => (
  <View style={styles.cover}>
    <ErrorView
      iconSource={lotties.expired}
      lottieLoop={false}
      txTitle="general.errorTemplates.fileError.title"
      txDesc="general.errorTemplates.fileError.desc"
      txPrimaryBtnLabel={txLabel}
      onPrimaryBtnPress={onPress}
    />
  </View>
)

export const LoadingComponent = () => (
  <View style={[styles.cover, styles.loading]}>
    <LottieView source={lotties.loading} autoPlay loop style={animation} />
  </View>
)

const animation = { width: 100, height: 100 }

const styles = StyleSheet.create({
  cover: { ...absoluteFill, backgroundColor: Colors.background },
  loading: { alignItems: 'center', justifyContent: 'center', paddingBottom: 96 },
})
