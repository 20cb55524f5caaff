import type { ReactNode } from 'react'

/** The items drawn one after the other, with a separator before each but the first. */
export const mapComponents = <Item>(
  items: Item[],
  render: (item: Item, index: number) => ReactNode,
  separator?: (index: number) => ReactNode,
): ReactNode[] =>
  items.flatMap((item, index) =>
    index && separator ? [separator(index), render(item, index)] : [render(item, index)],
  )
