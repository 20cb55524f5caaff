import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { LottieView } from '@/design-system/assets/LottieView'
import type { LottieSource } from '@/design-system/assets/lottieTypes'
import { Button } from '@/design-system/buttons/Button'
import { ScreenRootView } from '@/design-system/feedback/ScreenRootView'
import { BaseText } from '@/design-system/text/BaseText'
import { responsiveWidth } from '@/design-system/theme/scaling'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import type { TextKey } from '@/i18n/textKeys'

const FACE_ICON_SIZE = responsiveWidth(180)

export const FaceAnimation = ({ source, speed }: { source: LottieSource; speed?: number }) => (
  <LottieView source={source} speed={speed} style={styles.animation} />
)

type Props = {
  picture: ReactNode
  txTitle: TextKey
  /** A translation key, or an element if the text contains links. */
  text: TextKey | { of: ReactNode }
  children?: ReactNode
  /** Fixed below the scrolling content. */
  footer?: ReactNode
  testID?: string
}

/** The common layout of the pages about face enrolment. */
export function FacePage({ picture, txTitle, text, children, footer, testID }: Props) {
  const { bottom } = useCustomInset()
  const isKey = typeof text === 'string'
  return (
    <ScreenRootView testID={testID}>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <View style={styles.head}>
          {picture}
          <BaseText variant="h3" fontStyle="bold" multilangKey={txTitle} style={styles.centred} />
          <BaseText variant="subtitle2" multilangKey={isKey ? text : undefined} style={styles.centred}>
            {isKey ? undefined : text.of}
          </BaseText>
        </View>
        {children}
      </ScrollView>
      {footer ? <View style={[styles.footer, { paddingBottom: bottom }]}>{footer}</View> : null}
    </ScreenRootView>
  )
}

export const PrivacyLink = ({ onPress }: { onPress: () => void }) => (
  <Button.Text multilangLabel="staffCard.privacy.headerTitle" onPress={onPress} style={styles.link} />
)

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: Spacing.L },
  head: { alignItems: 'center', gap: Spacing.S, padding: Spacing.L },
  centred: { textAlign: 'center' },
  animation: { width: FACE_ICON_SIZE, height: FACE_ICON_SIZE },
  footer: { gap: Spacing.L, paddingTop: Spacing.S, paddingHorizontal: Spacing.L },
  link: { alignSelf: 'center' },
})
