import { openLink } from '@/foundation/navigation/openLink'
import type { ReferenceItem } from '../answer/answerPieces'
import { CollapsibleBlock, frames } from './CollapsibleBlock'
import { LinkRow } from './LinkRow'

/** Where the assistant found what it says. */
export function ReferencesBlock({ intro, items }: { intro: string; items: ReferenceItem[] }) {
  if (!items.length) return null
  return (
    <CollapsibleBlock {...frames.REFERENCES} intro={intro}>
      {items.map(({ title, url }, index) => (
        <LinkRow key={index} text={title} onPress={() => openLink(url)} />
      ))}
    </CollapsibleBlock>
  )
}
