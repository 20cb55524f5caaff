import { useState } from 'react'
import { Touchable } from '@/design-system/buttons/Touchable'
import { FileTypeIcon } from '@/design-system/files/FileTypeIcon'
import { Picture } from '@/design-system/layout/Picture'
import { StyleSheet } from '@/design-system/theme/styles'
import { AppTheme, Spacing } from '@/design-system/theme/tokens'
import { useOneCall } from '@/foundation/hooks/useOneCall'
import { navigate } from '@/foundation/navigation/navigationService'
import { showMedia } from '@/overlays/hosts/calls'
import type { UserAttachmentItem } from '../../model/AiChatbotModel'
import { FileNames } from './FileNames'
import { useCardAddress } from './useCardAddress'

const showPicture = (address: string) => showMedia([{ id: address, path: address, type: 'image' }])

/** A picture or a document. */
export function GeneralAttachmentCard({ item }: { item: UserAttachmentItem }) {
  const { mimeType, fileName } = item
  const { address, setAddress, fetchView } = useCardAddress(item)
  const [isBroken, setIsBroken] = useState(false)
  const picture = mimeType.startsWith('image/') && !isBroken ? address : undefined

  const [open] = useOneCall(async () => {
    if (picture) return showPicture(picture)
    const view = await fetchView()
    if (!view) return
    const { viewUrl, originalFileName } = view
    if (!mimeType.startsWith('image/')) {
      return navigate('fileViewer', { url: viewUrl, title: originalFileName || fileName })
    }
    setAddress(viewUrl)
    showPicture(viewUrl)
  })
  return (
    <Touchable testID="file-card" style={styles.card} onPress={open}>
      {picture ? (
        <Picture source={picture} style={styles.picture} onError={() => setIsBroken(true)} />
      ) : (
        <FileTypeIcon mimeType={mimeType} fileName={fileName} size={36} />
      )}
      <FileNames item={item} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.XS,
    width: 220,
    padding: Spacing.XS,
    borderWidth: 1,
    borderColor: AppTheme.neutral_4,
    borderRadius: 10,
    backgroundColor: AppTheme.neutral_1,
  },
  picture: { width: 40, height: 40, borderRadius: 6 },
})
