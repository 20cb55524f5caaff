import type { Ref } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { TextInput } from '@/design-system/inputs/TextInput'
import type { FieldHandle } from '@/design-system/inputs/useTextField'
import { MovingView } from '@/design-system/layout/MovingView'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors, Radius, Spacing } from '@/design-system/theme/tokens'
import { device } from '@/platform/device'

type Props = {
  ref?: Ref<FieldHandle>
  autoFocus?: boolean
  initialNote?: string
  canSubmit: boolean
  onChange: (note: string) => void
  onSubmit: () => void
}

/** Input for a note to the others involved, with the button that sends the note and the action. */
export const NoteRow = ({ ref, autoFocus, initialNote, canSubmit, onChange, onSubmit }: Props) => (
  <View style={styles.row}>
    <View style={styles.field}>
      <TextInput
        ref={ref}
        autoFocus={autoFocus}
        isDynamicHeight
        multiline
        showBtnClearText={false}
        placeholder={translate('work.leaveANote')}
        initValue={initialNote}
        textStyle={styles.text}
        styleWrapper={styles.box}
        onChangeText={onChange}
        // The send key of a phone's keyboard sends the note. In a browser, Enter adds a line.
        {...(device.os !== 'web' && {
          returnKeyType: 'send',
          submitBehavior: 'submit',
          onSubmitEditing: () => canSubmit && onSubmit(),
        })}
      />
    </View>
    <MovingView>
      <Button.SubmitNote testID="send-note" disabled={!canSubmit} onPress={onSubmit} />
    </MovingView>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.M, paddingHorizontal: Spacing.L },
  field: { flex: 1 },
  box: {
    borderWidth: 0,
    borderRadius: Radius.MS,
    paddingVertical: Spacing.XXXS,
    backgroundColor: Colors.white_02,
  },
  text: { maxHeight: 100 },
})
