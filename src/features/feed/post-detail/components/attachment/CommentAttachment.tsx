import { memo } from 'react'
import isEqual from 'react-fast-compare'
import { View } from 'react-native'
import { Radius } from '@/design-system/theme/tokens'
import { openLink } from '@/foundation/navigation/openLink'
import { showMedia } from '@/overlays/hosts/calls'
import type { MediaItem } from '@/overlays/hosts/types'
import HandleThumbnailImage from '@/overlays/media/HandleThumbnailImage'
import type { CommentAttachment as Attachment } from '../../../model/attachments'
import { COMMON_MARGIN, MAX_ATTACHMENT_WIDTH } from '../../../model/feedLayout'
import { GIFView } from './GIFView'
import { ParseLinkHorizontal } from './ParseLinkHorizontal'

function Content({ attachment }: { attachment: Attachment }) {
  const { type, path, filename, desc, thumbnail } = attachment
  if (type === 'gif') return <GIFView media={attachment} containerStyle={narrow} />
  if (type === 'image') {
    const picture = attachment as MediaItem
    return (
      <HandleThumbnailImage
        mediaList={[thumbnail ? { ...picture, path: thumbnail } : picture]}
        maxWidth={MAX_ATTACHMENT_WIDTH}
        imageBorderRadius={Radius.S}
        onPressItem={() => showMedia([picture])}
      />
    )
  }
  if (type !== 'link') return null
  return (
    <ParseLinkHorizontal
      title={filename || path}
      description={desc || path}
      thumbnail={thumbnail}
      onPress={() => openLink(path)}
    />
  )
}

/** The attachment of a comment. */
export const CommentAttachment = memo(function CommentAttachment({
  attachment,
}: {
  attachment?: Attachment
}) {
  return attachment ? (
    <View style={block}>
      <Content attachment={attachment} />
    </View>
  ) : null
}, isEqual)

const block = { marginTop: COMMON_MARGIN, alignItems: 'flex-start' } as const
const narrow = { maxWidth: MAX_ATTACHMENT_WIDTH }
