import { formatWorkDate } from '../../services/display'
import { LinkTile } from '../tiles/LinkTile'
import { RowTile } from '../tiles/RowTile'
import { TileText } from '../tiles/TileText'
import { RequestBody } from './RequestBody'
import type { RequestProps } from './requestProps'

/** A support request that must be approved first. */
export const RequestApproval = ({ item, title, onPress }: RequestProps) => (
  <RequestBody onPress={onPress} below={<LinkTile content={item.SeeDetail?.Value ?? ''} />}>
    <TileText content={title} />
    <TileText txTitle="work.description" content={item.description} />
    <RowTile
      content={[
        'work.createdDate',
        formatWorkDate(item.createdDate),
        'work.reqGroup',
        item.Group?.Value ?? '',
      ]}
    />
  </RequestBody>
)
