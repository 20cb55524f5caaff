import { images } from '@/design-system/assets/images'
import { Picture } from '@/design-system/layout/Picture'
import { Radius } from '@/design-system/theme/tokens'

type Props = { image?: string | null; side: number }

/** The cover of an event as a small square. */
export const EventThumbnail = ({ image, side }: Props) => (
  <Picture
    source={image ? { uri: image } : images.eventDetail}
    placeholder={images.eventDetail}
    placeholderContentFit="cover"
    style={{ width: side, height: side, borderRadius: Radius.S }}
  />
)
