import { memo, useMemo } from 'react'
import { View } from 'react-native'
import { Radius, Spacing } from '@/design-system/theme/tokens'
import { deviceHeight, deviceWidth } from '@/foundation/constants/deviceSize'
import { RegexHelper } from '@/foundation/helpers/RegexHelper'
import { openLink } from '@/foundation/navigation/openLink'
import type { MediaItem } from '@/overlays/hosts/types'
import HandleThumbnailImage from '@/overlays/media/HandleThumbnailImage'
import type { EventOverviewItem, FeedLink, PostAttachments } from '../model/attachments'
import { EventOverview } from './EventOverview'
import { FileAttachmentList } from './FileAttachmentList'
import { feedStyles } from './feedStyles'
import { ParseLink } from './ParseLink'

export type FeedAttachmentContentProps = {
  attachmentData?: PostAttachments
  /** The language of the event card. */
  lang: string
  /** False hides pictures and videos. */
  feedVisited?: boolean
  onPressImage: (media: MediaItem[], index: number) => void
  onPressEventDetail: (event: EventOverviewItem) => void
}

/** The attachments of a post. */
export const FeedAttachmentContent = memo(function FeedAttachmentContent(props: FeedAttachmentContentProps) {
  const { attachmentData, lang, feedVisited = true, onPressImage, onPressEventDetail } = props
  const media = attachmentData?.media as MediaItem[] | undefined
  const previews = useMemo(
    () => media?.map((item) => (item.thumbnail ? { ...item, path: item.thumbnail } : item)) ?? [],
    [media],
  )
  if (!attachmentData || !media) return null
  const { event, file, link } = attachmentData
  return (
    <>
      {event ? (
        <View style={feedStyles.inset}>
          <EventOverview
            data={event}
            lang={lang}
            maxWidth={deviceWidth - 2 * Spacing.L}
            borderRadius={Radius.S}
            onPress={() => onPressEventDetail(event)}
          />
        </View>
      ) : null}
      {previews.length && feedVisited ? (
        <View style={feedStyles.band}>
          <HandleThumbnailImage
            mediaList={previews}
            maxHeight={0.7 * deviceHeight}
            onPressItem={(index) => onPressImage(media, index)}
          />
        </View>
      ) : null}
      {file.length ? (
        <FileAttachmentList data={file} pressable removeable={false} containerStyle={feedStyles.band} />
      ) : null}
      {link && !previews.length ? <PostLink link={link} /> : null}
    </>
  )
})

function PostLink({ link }: { link: FeedLink }) {
  const { path, filename, desc, thumbnail } = link
  const name = RegexHelper.URL_MULTI_REG.exec(path)?.[2] ?? path
  return (
    <ParseLink
      style={feedStyles.inset}
      thumbnail={thumbnail}
      title={filename || name}
      description={desc || name}
      onPress={() => openLink(path)}
    />
  )
}
