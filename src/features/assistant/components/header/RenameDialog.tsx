import { useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/design-system/buttons/Button'
import { TextInput } from '@/design-system/inputs/TextInput'
import { BaseText } from '@/design-system/text/BaseText'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import { CentredDialog } from '../dialogs/CentredDialog'

type Props = { name: string; onClose: () => void; onSave: (name: string) => void }

/** Gives the conversation another name. */
export function RenameDialog({ name, onClose, onSave }: Props) {
  const [text, setText] = useState(name)
  const newName = text.trim()
  const isUnchanged = !newName || newName === name.trim()
  const save = () => {
    if (isUnchanged) return
    onClose()
    onSave(newName)
  }
  return (
    <CentredDialog onClose={onClose} style={styles.card}>
      <BaseText variant="subtitle1" fontStyle="semi-bold" multilangKey="copilot.rename_conversation" />
      <TextInput
        autoFocus
        value={name}
        accessibilityLabel={translate('copilot.rename_conversation')}
        borderRadius={Radius.S}
        onChangeText={setText}
        onClearText={() => setText('')}
        onSubmitEditing={save}
      />
      <View style={styles.buttons}>
        <Button outline wrapContent multilangLabel="copilot.cancel" onPress={onClose} />
        <Button
          wrapContent
          multilangLabel="copilot.save"
          disabled={isUnchanged}
          style={isUnchanged ? styles.unchanged : undefined}
          onPress={save}
        />
      </View>
    </CentredDialog>
  )
}

const styles = StyleSheet.create({
  card: { width: '80%' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: Spacing.XS },
  unchanged: { opacity: 0.4 },
})
