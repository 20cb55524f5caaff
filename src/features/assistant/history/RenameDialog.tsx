import { useState } from 'react'
import { TextInput } from '@/design-system/inputs/TextInput'
import { translate } from '@/design-system/text/translate'
import { Radius } from '@/design-system/theme/tokens'
import { ConfirmDialog } from './ConfirmDialog'

type Props = { name: string; onClose: () => void; onSave: (name: string) => void }

/** Asks for a new name for a conversation. */
export function RenameDialog({ name, onClose, onSave }: Props) {
  // The name may change while the dialog is open. Compare with the name at the time of opening.
  const [formerName] = useState(name)
  const [text, setText] = useState(name)
  const isNew = (typed: string) => Boolean(typed.trim()) && typed.trim() !== formerName.trim()
  const save = (typed: string) => {
    if (!isNew(typed)) return
    onClose()
    onSave(typed.trim())
  }
  return (
    <ConfirmDialog
      title="copilot.rename_conversation"
      confirmLabel="copilot.save"
      confirmDisabled={!isNew(text)}
      onConfirm={() => save(text)}
      onCancel={onClose}
    >
      <TextInput
        autoFocus
        value={text}
        accessibilityLabel={translate('copilot.rename_conversation')}
        borderRadius={Radius.S}
        onChangeText={setText}
        onClearText={() => setText('')}
        // `text` may still lack the last letters.
        onSubmitEditing={({ nativeEvent }) => save(nativeEvent.text)}
      />
    </ConfirmDialog>
  )
}
