import { observer } from 'mobx-react-lite'
import { memo, useRef } from 'react'
import { ScrollView } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Spacing } from '@/design-system/theme/tokens'
import { useFirstTap } from '@/foundation/hooks/useFirstTap'
import { useStores } from '@/foundation/state/useStores'
import type { PendingAttachment } from '../model/records'
import { AttachmentChip } from './AttachmentChip'

type ChipProps = { attachment: PendingAttachment; remove: (id: string) => void }

/** Re-renders only when its own file changes. */
const Chip = memo(({ attachment, remove }: ChipProps) => (
  <AttachmentChip attachment={attachment} onRemove={() => remove(attachment.id)} />
))

/** The files attached to the next question. */
export const AttachmentTray = observer(function AttachmentTray() {
  const { aiChatbotStore: store } = useStores()
  // Ignores the second tap of a double tap, because the next file has moved to the same place.
  const remove = useFirstTap(store.removePendingAttachment)
  const strip = useRef<ScrollView>(null)
  const lastWidth = useRef(0)
  // Only two files fit, so scroll to the ones just added.
  const showAdded = (width: number) => {
    if (width > lastWidth.current) strip.current?.scrollToEnd()
    lastWidth.current = width
  }
  if (!store.pendingAttachments.length) return null
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.chips}
      onContentSizeChange={showAdded}
    >
      {store.pendingAttachments.map((attachment) => (
        <Chip key={attachment.id} attachment={attachment} remove={remove} />
      ))}
    </ScrollView>
  )
})

const styles = StyleSheet.create({
  strip: { flexGrow: 0 },
  chips: { gap: Spacing.XS, padding: Spacing.XXS },
})
