import { Touchable } from '@/design-system/buttons/Touchable'
import { translate } from '@/design-system/text/translate'
import { StyleSheet } from '@/design-system/theme/styles'
import { Radius } from '@/design-system/theme/tokens'
import { deviceWidth } from '@/foundation/constants/deviceSize'
import { formatThousandSeparator } from '@/foundation/helpers/figures'
import { isUrl } from '@/foundation/helpers/plainText'
import SmartImage from '@/overlays/media/SmartImage'
import { runAfterInteractions } from '@/platform/interactions'
import { readJsonRecord } from '../../services/readJson'
import { LinkTile } from '../tiles/LinkTile'
import { TaskAttachments } from '../tiles/TaskAttachments'
import { TileText } from '../tiles/TileText'
import { RequestBody } from './RequestBody'
import type { RequestProps } from './requestProps'

const AMOUNT = 'Total amount'
const CURRENCY = 'Currency unit'
const SHOWN_ON_CARD = 3

type Fields = Record<string, string | number | null>

/** Shows the currency next to the amount instead of in its own row, unless the form has no such amount. */
function contentOf(fields: Fields, key: string) {
  const value = fields[key]
  if (key === CURRENCY && AMOUNT in fields) return ''
  if (key !== AMOUNT || value === null || value === '') return value
  return `${formatThousandSeparator(value)} ${fields[CURRENCY] ?? ''}`
}

/** An e-form of version 2, whose fields are defined by its author. */
export function EFormV2({
  item,
  title,
  onPress,
  onPressImage,
}: RequestProps & { onPressImage?: (address: string) => void }) {
  const fields = readJsonRecord<Fields>(item.description) ?? {}
  const keys = Object.keys(fields)
  const link = item.SeeDetail?.Value ?? ''
  const capture = item.Capture?.Value && `data:image/png;base64,${item.Capture.Value}`
  const detail = onPress ? null : (
    <>
      {capture ? (
        <>
          <TileText txTitle="work.formDetail" />
          <Touchable
            accessibilityLabel={translate('work.formDetail')}
            style={styles.capture}
            onPress={() => runAfterInteractions(() => onPressImage?.(capture))}
          >
            <SmartImage source={{ uri: capture }} resizeMode="cover" imageStyle={styles.picture} />
          </Touchable>
        </>
      ) : null}
      <TaskAttachments hideTopBorder files={item.Attachments?.Value} linkDetail={link} />
      <LinkTile content={link} />
    </>
  )
  return (
    <RequestBody onPress={onPress} below={detail}>
      <TileText content={title} />
      {(onPress ? keys.slice(0, SHOWN_ON_CARD) : keys).map((key) => {
        const content = contentOf(fields, key)
        // On a card, a press opens the request instead.
        const isLink = !onPress && isUrl(String(content ?? '').trim())
        return <TileText key={key} title={key} content={content} link={isLink} />
      })}
    </RequestBody>
  )
}

const SIDE = 0.29 * deviceWidth

const styles = StyleSheet.create({
  capture: { width: SIDE, height: SIDE },
  picture: { width: SIDE, height: SIDE, borderRadius: Radius.XS },
})
