import { View } from 'react-native'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { ErrorView } from '@/design-system/feedback/ErrorView'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'

/** Says that the file cannot be shown; without `onRefresh` there is no button. */
export const ErrorComponent = ({ onRefresh }: { onRefresh?: () => void }) => (
  <View style={styles.cover}>
    <ErrorView
      iconSource={lotties.expired}
      lottieLoop={false}
      txTitle="general.errorTemplates.fileError.title"
      // The usual text speaks of a button.
      txDesc={onRefresh ? 'general.errorTemplates.fileError.desc' : 'general.dataNotAvailable'}
      txPrimaryBtnLabel="general.refresh"
      onPrimaryBtnPress={onRefresh}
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
