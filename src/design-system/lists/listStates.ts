import type { SEPARATOR_SIZE } from '@/foundation/constants/AppConstants'

export type SeparatorSize = keyof typeof SEPARATOR_SIZE

export type ListState = {
  hasRows: boolean
  isLoading?: boolean
  hasNextPage?: boolean
  showEmptyListMessage?: boolean
  listEndIndicatorVisible?: boolean
  horizontal?: boolean | null
  emptyContentType?: string
}

export type EmptyKind = 'skeleton' | 'nothing' | 'line' | 'search' | 'search-go-back' | 'events' | 'common'

const EMPTY_VIEWS: Record<string, EmptyKind | undefined> = {
  'search-result': 'search',
  'search-result-with-go-back': 'search-go-back',
  'event-home-result': 'events',
}

/** Selects the view for a list without rows. */
export function emptyKind(state: ListState): EmptyKind {
  if (state.isLoading) return 'skeleton'
  if (state.showEmptyListMessage === false) return 'nothing'
  if (state.horizontal) return 'line'
  return EMPTY_VIEWS[state.emptyContentType ?? ''] ?? 'common'
}

/** Selects the footer below the last row. */
export function footerKind(state: ListState): 'spinner' | 'end' | undefined {
  if (!state.hasRows) return undefined
  if (state.isLoading && state.hasNextPage) return 'spinner'
  if (state.listEndIndicatorVisible && !state.isLoading && !state.hasNextPage) return 'end'
  return undefined
}
