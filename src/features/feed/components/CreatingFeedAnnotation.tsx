import { View } from 'react-native'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { Fading } from '@/design-system/feedback/Fading'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { CreatingFeedProgressBar } from './CreatingFeedProgressBar'

/** A banner for a new post that is being created. */
export const CreatingFeedAnnotation = () => (
  <View testID="creating-post" style={styles.row}>
    <LottieView source={lotties.createFeedLoading} speed={1.5} style={styles.animation} />
    <View style={styles.column}>
      <BaseText fontStyle="medium" variant="body1" multilangKey="orvex.post.creatingFeed" />
      <CreatingFeedProgressBar />
    </View>
  </View>
)

/** The banner with a fade-in and fade-out, for use in screens. */
export const CreatingFeedBanner = ({ isShown }: { isShown: boolean }) => (
  <Fading isShown={isShown} duration={300}>
    <CreatingFeedAnnotation />
  </Fading>
)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: Spacing.XS,
    backgroundColor: Colors.white_01,
  },
  animation: { width: 3 * FontSize.XL, height: 3 * FontSize.XL },
  column: { flex: 1, gap: Spacing.XS, marginRight: Spacing.L },
})
