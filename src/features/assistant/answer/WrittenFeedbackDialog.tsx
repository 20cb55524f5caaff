import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { Touchable } from '@/design-system/buttons/Touchable'
import { TextInput } from '@/design-system/inputs/TextInput'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet, useTheme } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import { CentredDialog } from '@/overlays/modals/CentredDialog'

type Props = {
  /** The text of an earlier attempt that failed. */
  initial: string
  onClose: () => void
  onSend: (text: string) => void
}

/** Asks what was wrong with an answer. */
export function WrittenFeedbackDialog({ initial, onClose, onSend }: Props) {
  const { primary } = useTheme()
  const [text, setText] = useState(initial)
  return (
    <CentredDialog onClose={onClose} style={styles.card}>
      <View style={styles.row}>
        <BaseText variant="subtitle1" fontStyle="bold" multilangKey="copilot.provide_feedback" />
        <Touchable hitSlop={12} accessibilityLabel={translate('general.close')} onPress={onClose}>
          <BaseText variant="subtitle1" textColor={primary}>
            ✕
          </BaseText>
        </Touchable>
      </View>
      <View style={styles.field}>
        <BaseText variant="subtitle2" multilangKey="copilot.feedback" />
        <TextInput
          areaText
          initValue={text}
          accessibilityLabel={translate('copilot.feedback')}
          onChangeText={setText}
          styleWrapper={[styles.box, { borderColor: primary }]}
        />
      </View>
      <View style={styles.buttons}>
        <Button outline wrapContent multilangLabel="copilot.cancel" onPress={onClose} />
        <Button wrapContent multilangLabel="copilot.send" onPress={() => onSend(text)} />
      </View>
    </CentredDialog>
  )
}

const styles = StyleSheet.create({
  card: { alignSelf: 'stretch', marginHorizontal: Spacing.L },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  field: { gap: Spacing.XS },
  box: { height: 120, borderRadius: Radius.S },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: Spacing.XS },
})
