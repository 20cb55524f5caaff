import { navigate } from '@/foundation/navigation/navigationService'
import type { AttachmentItem } from '../answer/answerPieces'
import { CollapsibleBlock, frames } from './CollapsibleBlock'
import { LinkRow } from './LinkRow'

/** Files that belong to an answer. */
export function AttachmentsBlock({ intro, items }: { intro: string; items: AttachmentItem[] }) {
  if (!items.length) return null
  return (
    <CollapsibleBlock {...frames.ATTACHMENTS} intro={intro}>
      {items.map(({ name, url, size }, index) => (
        <LinkRow
          key={index}
          text={size ? `${name} (${size})` : name}
          onPress={() => navigate('fileViewer', { title: name, url })}
        />
      ))}
    </CollapsibleBlock>
  )
}
