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
  const newName = text.trim()
  const isUnchanged = !newName || newName === formerName.trim()
  const save = () => {
    if (isUnchanged) return
    onClose()
    onSave(newName)
  }
  return (
    <ConfirmDialog
      title="copilot.rename_conversation"
      confirmLabel="copilot.save"
      confirmDisabled={isUnchanged}
      onConfirm={save}
      onCancel={onClose}
    >
      <TextInput
        autoFocus
        value={text}
        accessibilityLabel={translate('copilot.rename_conversation')}
        borderRadius={Radius.S}
        onChangeText={setText}
        onClearText={() => setText('')}
        onSubmitEditing={save}
      />
    </ConfirmDialog>
  )
}
