import { formatWorkDate } from '../../services/display'
import { readJsonList } from '../../services/readJson'
import { LinkTile } from '../tiles/LinkTile'
import { RowTile } from '../tiles/RowTile'
import { TileText } from '../tiles/TileText'
import { RequestBody } from './RequestBody'
import type { RequestProps } from './requestProps'

type HeaderField = { id?: string; value?: string }

/** A contract to be signed, stamped or reviewed. */
export function ESign({ item, title, onPress }: RequestProps) {
  const fields = readJsonList<HeaderField | null>(item.headerFields?.Value)
  const valuesOf = (id: string) => fields.flatMap((field) => (field?.id === id ? (field.value ?? []) : []))
  return (
    <RequestBody onPress={onPress} hasMore={false}>
      <TileText content={title} />
      <TileText txTitle="work.description" content={item.description ?? ''} />
      <TileText txTitle="work.document" content={valuesOf('envName')} />
      <RowTile
        content={['work.createdDate', formatWorkDate(item.createdDate), 'work.documentId', valuesOf('envNo')]}
      />
      <LinkTile content={item.SeeDetail?.Value} />
    </RequestBody>
  )
}
