import { Colors } from '@/design-system/theme/tokens'
import { formatThousandSeparator } from '@/foundation/helpers/figures'
import { formatWorkDate } from '../../services/display'
import { type PurchaseLine, purchaseLinesOf } from '../../services/purchases'
import { ItemListHeader } from '../tiles/ItemListHeader'
import { PurchaseRows } from '../tiles/ItemRows'
import { ItemSections } from '../tiles/ItemSections'
import { RowTile } from '../tiles/RowTile'
import { TaskAttachments } from '../tiles/TaskAttachments'
import { TileText } from '../tiles/TileText'
import { RequestBody } from './RequestBody'
import type { RequestProps } from './requestProps'

const nameOf = ({ category }: PurchaseLine) => category
const renderRows = (line: PurchaseLine) => <PurchaseRows line={line} />

/** A purchase request. */
export function ERP({
  item,
  title,
  onPress,
  onSeeAll,
}: RequestProps & { onSeeAll?: (lines?: PurchaseLine[]) => void }) {
  const link = item.SeeDetail?.Value ?? ''
  const amount = formatThousandSeparator(item.AmountText?.Value ?? '', ',')
  const total = [amount, item.CurrencyCode?.Value].filter(Boolean).join(' ')
  return (
    <RequestBody
      onPress={onPress}
      below={
        onPress ? (
          <TileText txTitle="work.link" content={link} numberOfLines={1} color={Colors.orange_03} />
        ) : (
          <PurchaseDetail item={item} link={link} onSeeAll={onSeeAll} />
        )
      }
    >
      <TileText content={title} />
      <TileText txTitle="work.description" content={item.description ?? ''} />
      <RowTile content={['work.createdDate', formatWorkDate(item.createdDate), 'work.total', total]} />
    </RequestBody>
  )
}

function PurchaseDetail({
  item,
  link,
  onSeeAll,
}: Pick<RequestProps, 'item'> & { link: string; onSeeAll?: (lines?: PurchaseLine[]) => void }) {
  const lines = purchaseLinesOf(item.Details?.Value)
  return (
    <>
      <TaskAttachments hideTopBorder files={item.Attachments?.Value} linkDetail={link} />
      <ItemListHeader lineWidth={1} onSeeAll={() => onSeeAll?.(lines)} />
      <ItemSections items={lines ?? []} nameOf={nameOf} renderRows={renderRows} />
    </>
  )
}
