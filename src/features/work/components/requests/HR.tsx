import { View } from 'react-native'
import { BaseText } from '@/design-system/text/BaseText'
import { useTheme } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { formatWorkDate } from '../../services/display'
import { LinkTile } from '../tiles/LinkTile'
import { LongText } from '../tiles/LongText'
import { RowTile } from '../tiles/RowTile'
import { TileText } from '../tiles/TileText'
import { RequestBody } from './RequestBody'
import type { RequestProps } from './requestProps'

/** Leave, work from home, overtime and all other HR requests. */
export function HR({ item, title, onPress }: RequestProps) {
  const { primary_5 } = useTheme()
  const note = item.type.value === 'hr_termination' ? '' : String(item.Note?.Value ?? '')
  return (
    <RequestBody
      onPress={onPress}
      below={<LinkTile content={item.SeeDetail?.Value ?? ''} color={primary_5} />}
    >
      <TileText content={title} />
      <TileText txTitle="work.description" content={item.description ?? ''} />
      {note ? (
        <View>
          <BaseText textColor={Colors.grey_05} multilangKey="work.note" />
          <LongText text={note} recordId={item.id} />
        </View>
      ) : null}
      <RowTile
        content={[
          'work.from',
          formatWorkDate(item.StartDate?.Value),
          'work.to',
          formatWorkDate(item.EndDate?.Value),
        ]}
      />
      <RowTile
        content={[
          'work.createdDate',
          formatWorkDate(item.createdDate),
          'work.total',
          item.Summary?.Value ?? '',
        ]}
      />
    </RequestBody>
  )
}
