import { observable, runInAction } from 'mobx'
import isEqual from 'react-fast-compare'
import { Load } from '@/foundation/state/Load'

type Source<Query, Answer> = {
  /** What is chosen now, without the page. */
  query: () => Query
  ask: (query: Query, page: number) => Promise<Answer>
  /** An action of the store. Fails on an answer that it cannot read. */
  take: (answer: Answer, page: number) => void
}

/**
 * The pages of a list whose filter can change at any time. All rows belong to one filter: another one begins with its
 * first page, and whatever is on its way for the one before is dropped.
 */
export function createPages<Query, Answer>({ query, ask, take }: Source<Query, Answer>) {
  const first = new Load()
  const further = new Load()
  const isLost = (load: Load) => !load.isAsking && Boolean(load.error)
  /** What was asked for last, and what the rows were asked for by. */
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
      if (!first.isHad || !isEqual(by.rows, asked)) await load()
      else
        await further.ask(
          () => ask(asked, page),
          (answer) => {
            take(answer, page)
            first.settle()
          },
        )
    },
    /** The filter has changed by itself: rows that were asked for already do so with it. */
    follow: async () => {
      if (first.isHad || first.isAsking) await load()
    },
    /** Asks once more for what could not be had. */
    retry: () => (isLost(further) ? further : first).refresh(),
    get isRefreshing() {
      return first.isAsking
    },
    get isLoadingMore() {
      return further.isAsking
    },
    /** Nobody knows yet whether there is anything. */
    get isWaiting() {
      return first.isWaiting
    },
    get isFailed() {
      return isLost(first) || isLost(further)
    },
    /** The rows answer an earlier choice, and those for the last one could not be had so far. */
    get isOutdated() {
      return Boolean(first.error) && !isEqual(by.last, by.rows)
    },
  }
}
