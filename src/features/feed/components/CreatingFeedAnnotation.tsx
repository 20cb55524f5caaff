import { useState } from 'react'
import { View } from 'react-native'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { MotionView } from '@/design-system/feedback/MotionView'
import { fadeIn, fadeOut } from '@/design-system/feedback/motion'
import { BaseText } from '@/design-system/text/BaseText'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, FontSize, Spacing } from '@/design-system/theme/tokens'
import { CreatingFeedProgressBar } from './CreatingFeedProgressBar'

/** Says that a new post is on its way. */
export const CreatingFeedAnnotation = () => (
  <View testID="creating-post" style={styles.row}>
    <LottieView source={lotties.createFeedLoading} speed={1.5} style={styles.animation} />
    <View style={styles.column}>
      <BaseText fontStyle="medium" variant="body1" multilangKey="orvex.post.creatingFeed" />
      <CreatingFeedProgressBar />
    </View>
  </View>
)

const FADE_MS = 300

/** The banner as screens show it: it stays until it has faded out. */
export function CreatingFeedBanner({ isShown }: { isShown: boolean }) {
  const [isMounted, setIsMounted] = useState(isShown)
  if (isShown && !isMounted) setIsMounted(true)
  if (!isMounted) return null
  return (
    <MotionView
      motion={isShown ? fadeIn(FADE_MS) : fadeOut(FADE_MS)}
      onEnd={isShown ? undefined : () => setIsMounted(false)}
    >
      <CreatingFeedAnnotation />
    </MotionView>
  )
}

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
