import { NoteBook } from '@/design-system/icons/NoteBook'
import { openLink } from '@/foundation/navigation/openLink'
import { CollapsibleBlock } from './CollapsibleBlock'
import { LinkRow } from './LinkRow'

export type ReferenceItem = { title: string; url: string }

const FRAME = { icon: NoteBook, title: 'copilot.reference_source' } as const

export const ReferencesOutline = () => <CollapsibleBlock {...FRAME} />

/** The sources of an answer. */
export function ReferencesBlock({ intro, items }: { intro: string; items: ReferenceItem[] }) {
  if (!items.length) return null
  return (
    <CollapsibleBlock {...FRAME} intro={intro}>
      {items.map(({ title, url }, index) => (
        <LinkRow key={index} text={title || url} onPress={() => openLink(url)} />
      ))}
    </CollapsibleBlock>
  )
}
