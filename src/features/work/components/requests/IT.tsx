import { useState } from 'react'
import { translate } from '@/design-system/text/translate'
import type { AssetItem } from '../../model/TaskRecord'
import { formatWorkDate } from '../../services/display'
import { ItemListHeader } from '../tiles/ItemListHeader'
import { AssetRows } from '../tiles/ItemRows'
import { ItemSections } from '../tiles/ItemSections'
import { RowTile } from '../tiles/RowTile'
import { SeeMore } from '../tiles/SeeMore'
import { TileText } from '../tiles/TileText'
import { RequestBody } from './RequestBody'
import type { RequestProps } from './requestProps'

const SHOWN_AT_FIRST = 3
/** The key of the field that can contain a link. */
const LINK_FIELD = 'ghi_chu1'

const nameOf = ({ name }: AssetItem) => name

/** A request to hand out, return, repair or replace equipment. */
export function IT({
  item,
  title,
  onPress,
  onSeeAll,
}: RequestProps & { onSeeAll?: (items: AssetItem[]) => void }) {
  const items = item.ListAsset?.Value ?? []
  const count = `${items.length} ${translate(items.length > 1 ? 'work.items' : 'work.item')}`
  return (
    <RequestBody
      onPress={onPress}
      below={
        onPress ? null : (
          <>
            <ItemListHeader lineWidth={0.5} onSeeAll={() => onSeeAll?.(items)} />
            <ItemList items={items} workflowId={item.WorkflowID?.Value ?? ''} />
          </>
        )
      }
    >
      <TileText content={title} />
      <TileText txTitle="work.description" content={item.description} />
      {onPress ? null : (
        <TileText txTitle="work.note" content={String(item.Note?.Value ?? '').replace(/\n$/, '')} />
      )}
      <RowTile content={['work.createdDate', formatWorkDate(item.createdDate), 'work.total', count]} />
    </RequestBody>
  )
}

function ItemList({ items, workflowId }: { items: AssetItem[]; workflowId: string }) {
  const [isWhole, setIsWhole] = useState(false)
  return (
    <>
      <ItemSections
        isSingle
        items={isWhole ? items : items.slice(0, SHOWN_AT_FIRST)}
        nameOf={nameOf}
        renderRows={({ asset }) => <AssetRows asset={asset} workflowId={workflowId} linkKey={LINK_FIELD} />}
      />
      {items.length > SHOWN_AT_FIRST ? (
        <SeeMore seeless={isWhole} onSeeMore={() => setIsWhole(!isWhole)} />
      ) : null}
    </>
  )
}
