import { TextHighlighter } from '@/design-system/text/TextHighlighter'
import { translate } from '@/design-system/text/translate'
import { useTheme } from '@/design-system/theme/styles'

import { capitalizeFirstLetter } from '@/foundation/helpers/plainText'
import { hideBottomSheet, showBottomSheet } from '@/overlays/hosts/calls'
import { buildConstants } from '@/platform/build-constants'
import type { RecipientEntry, RecipientInfo } from '../../services/parcels'
import { readJsonList, readJsonRecord } from '../../services/readJson'
import { CategoryBox } from '../parcels/CategoryBox'
import { ItemRecipient } from '../parcels/ItemRecipient'
import { ViewMore } from '../parcels/ViewMore'
import { GREETING_LINES, TileText, tileStyles } from '../tiles/TileText'
import { RequestBody } from './RequestBody'
import type { RequestProps } from './requestProps'

type Sender = { name?: string; tel?: string; address?: string }

/** The number of recipients shown here. A sheet shows all of them. */
const SHOWN = 5

/** A request to send parcels to one or more recipients. */
export function AFPostal({ item, title, onPress }: RequestProps) {
  const { primary } = useTheme()
  const sender = readJsonRecord<Sender>(item.SenderInfo?.Value)
  const payer = capitalizeFirstLetter(item.PayerShipping?.Value ?? '')
  return (
    <RequestBody onPress={onPress} below={onPress ? null : <Recipients {...item} />}>
      <TextHighlighter
        text={title}
        boldWords={item.id ? [`#${item.id}`] : []}
        highlightStyle={{ color: primary }}
        numberOfLines={GREETING_LINES}
        style={tileStyles.title}
      />
      <TileText txTitle="work.sender" content={sender?.name ?? ''} />
      <TileText txTitle="work.tel" content={sender?.tel ?? ''} />
      <TileText txTitle="profile.address" content={sender?.address ?? ''} />
      {onPress ? null : (
        <>
          <CategoryBox {...item} />
          <TileText
            txTitle="work.payerOfShippingFee"
            content={translate('work.payerOfShipping', { context: payer })}
          />
        </>
      )}
    </RequestBody>
  )
}

function Recipients({ Recipients, LinkOrderTracking }: RequestProps['item']) {
  const entries = readJsonList<RecipientInfo | null>(Recipients?.Value)
    .filter((recipient) => recipient !== null)
    .map((recipient, place): RecipientEntry => [String(place), recipient])
  const showAll = () =>
    showBottomSheet('recipientsSheet', {
      props: { recipients: entries, onClose: hideBottomSheet },
      options: { isFullScreen: false, enableGestureHandler: true },
    })
  return (
    <>
      <TileText txTitle="work.totalRecipient" content={String(entries.length)} />
      <TileText
        txTitle="work.trackingOrder"
        link
        content={LinkOrderTracking?.Value || buildConstants.PARCEL_TRACKING_PAGE || ''}
      />
      <TileText txTitle="work.recipient" />
      {entries.slice(0, SHOWN).map(([place, recipient]) => (
        <ItemRecipient key={place} recipient={recipient} />
      ))}
      {entries.length > SHOWN ? (
        <ViewMore onViewMore={showAll} quantityText={String(entries.length - SHOWN)} />
      ) : null}
    </>
  )
}
