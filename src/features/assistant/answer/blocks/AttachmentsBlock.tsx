import { AttachmentIcon } from '@/design-system/icons/AttachmentIcon'
import { withoutDirections } from '@/foundation/helpers/plainText'
import { navigate } from '@/foundation/navigation/navigationService'
import { lastSegment } from '@/overlays/files/localPath'
import { CollapsibleBlock } from './CollapsibleBlock'
import { LinkRow } from './LinkRow'

export type AttachmentItem = { name: string; url: string; size?: string }

const FRAME = { icon: AttachmentIcon, title: 'copilot.attached_files' } as const

export const AttachmentsOutline = () => <CollapsibleBlock {...FRAME} />

/** Files that belong to an answer. */
export function AttachmentsBlock({ intro, items }: { intro: string; items: AttachmentItem[] }) {
  if (!items.length) return null
  return (
    <CollapsibleBlock {...FRAME} intro={intro}>
      {items.map(({ name, url, size }, index) => {
        const title = withoutDirections(name) || lastSegment(url)
        return (
          <LinkRow
            key={index}
            text={size ? `${title} (${size})` : title}
            onPress={() => navigate('fileViewer', { title, url })}
          />
        )
      })}
    </CollapsibleBlock>
  )
}
