import { View } from 'react-native'
import { StyleSheet } from '@/design-system/theme/styles'
import { Colors } from '@/design-system/theme/tokens'
import { addSrcDomain, formatWorkDate } from '../../services/display'
import { readJsonRecord } from '../../services/readJson'
import { LinkTile } from '../tiles/LinkTile'
import { LongText } from '../tiles/LongText'
import { RowTile } from '../tiles/RowTile'
import { TaskAttachments } from '../tiles/TaskAttachments'
import { TileText } from '../tiles/TileText'
import { RequestBody } from './RequestBody'
import type { RequestProps } from './requestProps'

type Resolution = { content?: string; submitted_by?: { name?: string } }

/** A support request and its resolution. */
export const ESP = ({ item, title, onPress }: RequestProps) => (
  <RequestBody
    onPress={onPress}
    below={
      <>
        <LinkTile content={item.SeeDetail?.Value ?? ''} />
        {onPress ? null : <SupportDetail item={item} />}
      </>
    }
  >
    <TileText content={title} />
    <TileText txTitle="work.description" content={item.title ?? ''} />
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

function SupportDetail({ item }: Pick<RequestProps, 'item'>) {
  const domain = item.RootDomain?.Value
  const request = addSrcDomain(domain, item.description)
  const resolution = readJsonRecord<Resolution>(item.Resolution?.Value)
  const answer = addSrcDomain(domain, resolution?.content)
  return (
    <>
      <View style={styles.divider} />
      <RowTile
        content={[
          'work.category',
          item.Category?.Value ?? '',
          'work.subCategory',
          item.Subcategory?.Value ?? '',
        ]}
      />
      <View>
        <TileText txTitle="work.reqDetail" />
        {request ? <LongText text={request} recordId={item.id} /> : null}
      </View>
      <TaskAttachments files={item.Attachments?.Value} linkDetail={item.SeeDetail?.Value} />
      {answer ? (
        <View>
          <TileText txTitle="work.resolution" />
          <LongText text={answer} recordId={item.id} />
        </View>
      ) : null}
      <TileText txTitle="work.resolvedBy" content={resolution?.submitted_by?.name ?? ''} />
    </>
  )
}

const styles = StyleSheet.create({ divider: { height: 1, backgroundColor: Colors.grey_10 } })
