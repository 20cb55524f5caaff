import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Colors } from '@/design-system/theme/tokens'
import type { ActionStatusOptions } from '../hosts/types'

type Props = { options: ActionStatusOptions; hide: () => void }

/** The buttons of a status page. Not every button closes the page. */
export function ActionStatusButtons({ options, hide }: Props) {
  const { status, isCustomButtonAction, allowGoBack = true, backTitle, confirmTitle = 'OK' } = options
  const back = () => {
    options.onBackPress?.()
    hide()
  }
  const confirm = () => {
    options.onConfirm?.()
    if (!isCustomButtonAction) hide()
  }

  if (isCustomButtonAction || status === 'success') {
    const filled = isCustomButtonAction
      ? styles.customBack
      : options.isTemplateShipping && styles.shippingBack
    const filledLabel = isCustomButtonAction
      ? styles.customLabel
      : options.isTemplateShipping && styles.shippingLabel
    return (
      <View style={styles.row}>
        {allowGoBack ? (
          <Button
            outline={!filled}
            label={backTitle}
            multilangLabel={backTitle ? undefined : 'general.back'}
            style={filled || undefined}
            labelStyle={filledLabel || undefined}
            onPress={back}
          />
        ) : null}
        <Button label={confirmTitle} onPress={confirm} />
      </View>
    )
  }
  if (status === 'fail' || status === 'warning') {
    const failed = status === 'fail'
    return (
      <View style={styles.row}>
        <Button
          outline={failed}
          multilangLabel={failed ? 'general.tryAgain' : 'general.close'}
          onPress={back}
        />
      </View>
    )
  }
  return null
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16, paddingHorizontal: 16 },
  customBack: { backgroundColor: Colors.grey_15 },
  customLabel: { color: Colors.neutral_03 },
  shippingBack: { backgroundColor: AppTheme.neutral_3 },
  shippingLabel: { color: AppTheme.neutral_11 },
})
