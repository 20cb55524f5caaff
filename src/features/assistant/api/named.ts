import { type Answer, innerPage } from '@/foundation/http/assistant/calls'
import type { Page } from '../model/records'

type Named = { name: string }

/** People search by names: one without is found by none, and stops nothing. */
export const named = <Item extends Named>(item: Item): Item => ({ ...item, name: String(item.name ?? '') })

/** The records of a list, without the gaps of lost ones. */
export const namedEach = <Item extends Named>(items: readonly Item[]) => items.filter(Boolean).map(named)

export async function namedPage<Item extends Named>(
  answer: Promise<Answer<Page<Item>>>,
): Promise<Page<Item>> {
  const page = await innerPage(answer)
  return { ...page, items: page.items.map(named) }
}
