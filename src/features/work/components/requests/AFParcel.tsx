import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { CategoryBox } from '../parcels/CategoryBox'
import { GREETING_LINES, TileText, tileStyles } from '../tiles/TileText'
import { RequestBody } from './RequestBody'
import type { RequestProps } from './requestProps'

/** A parcel that waits at the reception. */
export const AFParcel = ({ item, title, onPress }: RequestProps) => (
  <RequestBody onPress={onPress} hasMore={false}>
    <TextHighlighter
      text={title}
      numberOfLines={GREETING_LINES}
      boldWords={[item.assignTo.displayName ?? '']}
      style={tileStyles.title}
    />
    {item.Category?.Value ? <CategoryBox {...item} /> : null}
    <TileText txTitle="work.sender" content={item.Sender?.Value ?? ''} />
    <TileText txTitle="work.senderInfo" content={item.SenderInfo?.Value ?? ''} />
  </RequestBody>
)
