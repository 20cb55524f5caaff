import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { Animated, Keyboard, View } from 'react-native'
import { LottieView } from '@/design-system/assets/LottieView'
import { lotties } from '@/design-system/assets/lotties'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { absoluteFill } from '@/design-system/theme/absoluteFill'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Spacing } from '@/design-system/theme/tokens'
import { useCustomInset } from '@/foundation/hooks/useCustomInset'
import { waitForKeyboardHidden } from '@/foundation/hooks/waitForKeyboardHidden'
import { useLanguage } from '@/i18n/useLanguage'
import { DialogView } from '../hosts/DialogView'
import { fadeIn, fadeOut } from '../hosts/motion'
import type { ActionStatusHost, ActionStatusOptions } from '../hosts/types'
import { ActionStatusButtons } from './ActionStatusButtons'

const looks = {
  success: { animation: lotties.success, size: 100, title: 'general.success' },
  fail: { animation: lotties.error, size: 78, title: 'general.failed' },
  warning: { animation: lotties.warning, size: 100, title: 'work.cancelWarning' },
  unknown: { animation: lotties.warning, size: 100, title: '' },
} as const

/** Full-screen page with the result of an action. */
export function ActionStatusBottomSheet({ ref }: { ref: Ref<ActionStatusHost> }) {
  useLanguage()
  const { bottom } = useCustomInset()
  const [options, setOptions] = useState<ActionStatusOptions>()
  const page = useRef<ActionStatusOptions>(undefined)
  const [opacity] = useState(() => new Animated.Value(0))

  const hide = () => {
    const hidden = page.current
    page.current = undefined
    // A newer page may have been shown during the fade-out, and must stay.
    if (hidden) fadeOut(opacity, 0).start(() => !page.current && setOptions(undefined))
  }
  const show = (next: ActionStatusOptions) => {
    waitForKeyboardHidden(() => {
      page.current = { ...next }
      setOptions(page.current)
      fadeIn(opacity, 1).start()
    })
    Keyboard.dismiss()
  }
  useImperativeHandle(ref, () => ({ show, hide }))

  if (!options) return null
  const look = looks[options.status ?? 'unknown'] ?? looks.unknown
  const title = options.title ?? `${look.title && translate(look.title)} !`
  const hideThis = () => requestAnimationFrame(() => page.current === options && hide())

  return (
    <Animated.View style={[layer, { opacity, paddingBottom: bottom }]}>
      <DialogView aria-label={title} style={styles.page}>
        <View testID="action-status" style={styles.content}>
          <LottieView
            key={look.title}
            source={look.animation}
            autoPlay
            loop
            speed={0.5}
            style={{ width: look.size, height: look.size }}
          />
          <View style={styles.titles}>
            <BaseText variant="subtitle1" fontStyle="bold" style={styles.centred}>
              {title}
            </BaseText>
            {options.subTitle ? <BaseText style={styles.centred}>{options.subTitle}</BaseText> : null}
          </View>
          <View style={styles.description}>
            {options.customDescriptionComponent ?? (
              <BaseText variant="subtitle1" style={styles.centred}>
                {options.description}
              </BaseText>
            )}
          </View>
        </View>
        <ActionStatusButtons options={options} hide={hideThis} />
      </DialogView>
    </Animated.View>
  )
}

const layer = {
  ...absoluteFill,
  backgroundColor: Colors.white_01,
} as const

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  titles: { maxWidth: '100%', marginTop: 16, gap: 8, paddingHorizontal: Spacing.L },
  description: { maxWidth: '100%', marginTop: 8, paddingHorizontal: 16 },
  centred: { textAlign: 'center' },
})
