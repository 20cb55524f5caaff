import { foldForSearch } from '@/foundation/helpers/plainText'
import type { ConversationSummary } from '../model/records'

/** The heading of a section, or one of its conversations. */
export type HistoryRow = { id: string; title: 'Pinned' | 'History' } | ConversationSummary

/**
 * The rows of the history that match the search: pinned conversations first, and each conversation only once.
 */
export function conversationRows(
  pinned: readonly ConversationSummary[],
  conversations: readonly ConversationSummary[],
  search: string,
): HistoryRow[] {
  const query = foldForSearch(search)
  const isFound = ({ name }: ConversationSummary) => foldForSearch(name ?? '').includes(query)
  const pinnedIds = new Set(pinned.map(({ id }) => id))
  const section = (title: 'Pinned' | 'History', entries: ConversationSummary[]): HistoryRow[] =>
    entries.length ? [{ id: title, title }, ...entries] : []
  return [
    ...section('Pinned', pinned.filter(isFound)),
    ...section(
      'History',
      conversations.filter((entry) => !pinnedIds.has(entry.id) && isFound(entry)),
    ),
  ]
}
