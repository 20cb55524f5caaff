import { observable, runInAction } from 'mobx'
import isEqual from 'react-fast-compare'
import { Load } from '@/foundation/state/Load'

type Source<Query, Answer> = {
  /** The current filter, without the page. */
  query: () => Query
  ask: (query: Query, page: number) => Promise<Answer>
  /** A store action that saves the response. Throws if it cannot read the response. */
  take: (answer: Answer, page: number) => void
}

/**
 * Loads the pages of a list whose filter can change at any time. All rows belong to one filter: after a
 * change, the first page is loaded and responses to the old filter are ignored.
 */
export function createPages<Query, Answer>({ query, ask, take }: Source<Query, Answer>) {
  const first = new Load()
  const further = new Load()
  const isLost = (load: Load) => !load.isAsking && Boolean(load.error)
  /** The filter of the last request, and the filter that the current rows belong to. */
  const by = observable.object<{ last?: Query; rows?: Query }>(
    { last: undefined, rows: undefined },
    {},
    { deep: false },
  )

  const load = async () => {
    if (first.isAsking && isEqual(by.last, query())) return
    further.forget()
    await first.ask(
      () => {
        const asked = query()
        runInAction(() => {
          by.last = asked
        })
        return ask(asked, 0)
      },
      (answer) => {
        take(answer, 0)
        runInAction(() => {
          by.rows = by.last
        })
      },
    )
  }

  return {
    load,
    async loadMore(page: number) {
      if (first.isAsking || further.isAsking) return
      const asked = query()
      if (!first.isLoaded || !isEqual(by.rows, asked)) await load()
      else
        await further.ask(
          () => ask(asked, page),
          (answer) => {
            take(answer, page)
            first.settle()
          },
        )
    },
    /**
     * Call when the filter has changed without a user action. Reloads the list if it was requested before.
     */
    follow: async () => {
      if (first.isLoaded || first.isAsking) await load()
    },
    /** Repeats the failed request. */
    retry: () => (isLost(further) ? further : first).refresh(),
    get isRefreshing() {
      return first.isAsking
    },
    get isLoadingMore() {
      return further.isAsking
    },
    /** There are no rows yet, and the last request has not failed. */
    get isWaiting() {
      return first.isWaiting
    },
    get isFailed() {
      return isLost(first) || isLost(further)
    },
    /** The rows belong to an older filter, because the request for the current one has failed. */
    get isOutdated() {
      return Boolean(first.error) && !isEqual(by.last, by.rows)
    },
  }
}
