import { type ReactNode, useState } from 'react'
import { ExpandableSection } from './ExpandableSection'
import { ItemSectionHeader } from './ItemSectionHeader'

type ItemSectionsProps<Item> = {
  items: readonly Item[]
  nameOf: (item: Item) => string | null | undefined
  renderRows: (item: Item) => ReactNode
  /**
   * If true, all sections start collapsed and only one can be open. If false, all start expanded and toggle
   * independently.
   */
  isSingle?: boolean
}

/** The items of a request, each in an expandable section. */
export function ItemSections<Item>({ items, nameOf, renderRows, isSingle = false }: ItemSectionsProps<Item>) {
  const [pressed, setPressed] = useState<number[]>([])
  const press = (index: number) =>
    setPressed((before) =>
      before.includes(index)
        ? before.filter((other) => other !== index)
        : [...(isSingle ? [] : before), index],
    )
  return items.map((item, index) => {
    const isOpen = pressed.includes(index) === isSingle
    return (
      <ExpandableSection
        key={index}
        testID="work-item"
        expanded={isOpen}
        sectionHeader={<ItemSectionHeader title={nameOf(item)} expanded={isOpen} />}
        onPress={() => press(index)}
      >
        {renderRows(item)}
      </ExpandableSection>
    )
  })
}
