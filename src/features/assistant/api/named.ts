import { type Answer, innerPage } from '@/foundation/http/assistant/calls'
import type { Page } from '../model/records'

type Named = { name: string }

/** Replaces a missing name with an empty string, so that searching by name does not throw. */
export const named = <Item extends Named>(item: Item): Item => ({ ...item, name: String(item.name ?? '') })

/** Drops missing records, and replaces missing names. */
export const namedEach = <Item extends Named>(items: readonly Item[]) => items.filter(Boolean).map(named)

export async function namedPage<Item extends Named>(
  answer: Promise<Answer<Page<Item>>>,
): Promise<Page<Item>> {
  const page = await innerPage(answer)
  return { ...page, items: page.items.map(named) }
}
