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

/** Drawn anew only when its own file changes. */
const Chip = memo(({ attachment, remove }: ChipProps) => (
  <AttachmentChip attachment={attachment} onRemove={() => remove(attachment.id)} />
))

/** The files that go with the next question. */
export const AttachmentTray = observer(function AttachmentTray() {
  const { aiChatbotStore: store } = useStores()
  // The next file moves under the finger.
  const remove = useFirstTap(store.removePendingAttachment)
  const strip = useRef<ScrollView>(null)
  const lastWidth = useRef(0)
  // Two files fill the strip: the next ones would come in out of sight.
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
