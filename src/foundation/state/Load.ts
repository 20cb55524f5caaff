import { onlineManager } from '@tanstack/react-query'
import { computed, makeObservable, observable, onBecomeObserved, onBecomeUnobserved, runInAction } from 'mobx'
import { isMissing } from '@/foundation/http/isMissing'
import type { Pages } from '@/foundation/query/usePages'
import { currentSession } from './session'

type Course = {
  session: object
  question?: () => Promise<void>
  isAsking: boolean
  isLoaded: boolean
  /** The error of the last request. */
  error?: unknown
  /** The device was offline when the last request failed. */
  isOffline?: boolean
}

const begin = (): Course => ({ session: currentSession(), isAsking: false, isLoaded: false })

/**
 * The state of data that a store requests from the server: loading, loaded, gone or failed. The store keeps
 * the data itself. Only the response to the newest request counts, and only while the same user is signed in.
 * While a component observes the state, a failed request is repeated as soon as the connection returns.
 */
export class Load {
  private course = begin()

  constructor() {
    makeObservable<Load, 'course' | 'current'>(this, { course: observable.ref, current: computed })
    let stop = () => {}
    const name = 'current' as keyof Load
    onBecomeObserved(this, name, () => {
      stop = onlineManager.subscribe((isOnline) => isOnline && this.isFailed && this.refresh())
      // The state must not change during the render that starts to observe it.
      queueMicrotask(() => {
        if (this.current.isOffline && onlineManager.isOnline()) void this.refresh()
      })
    })
    onBecomeUnobserved(this, name, () => stop())
  }

  private get current() {
    return this.course.session === currentSession() ? this.course : begin()
  }

  /** There is no data yet, and the last request has not failed. */
  get isWaiting() {
    const { isLoaded, isAsking, error } = this.current
    return !isLoaded && (isAsking || !error)
  }
  /** Data has been loaded, by this or an earlier request. */
  get isLoaded() {
    return this.current.isLoaded
  }
  get isAsking() {
    return this.current.isAsking
  }
  get isRefreshing() {
    return this.isAsking && this.isLoaded
  }
  /** The server reported that the record does not exist. */
  get isGone() {
    return !this.isAsking && isMissing(this.error)
  }
  /** The last request failed. Data from before stays. */
  get isFailed() {
    return !this.isAsking && !!this.error && !isMissing(this.error)
  }
  get error() {
    return this.current.error
  }

  /**
   * Calls `find` and passes the response to `take`, unless the response is outdated. `take` may throw if it
   * cannot read the response, which counts as a failed request. Never rejects.
   */
  async ask<Answer>(find: () => Promise<Answer>, take: (answer: Answer) => void) {
    const { isLoaded, error } = this
    const question = () => this.ask(find, take)
    const asked: Course = { session: currentSession(), question, isAsking: true, isLoaded, error }
    this.set(asked)
    const isWanted = () => this.current === asked
    try {
      const answer = await find()
      if (!isWanted()) return
      take(answer)
      this.set({ ...asked, isAsking: false, isLoaded: true, error: undefined })
    } catch (lost) {
      if (!isWanted()) return
      const error = lost || new Error('No answer')
      const isOffline = !onlineManager.isOnline()
      this.set({ ...asked, isAsking: false, isLoaded: isLoaded && !isMissing(error), error, isOffline })
    }
  }

  /** Repeats the last request. */
  refresh = async () => this.current.question?.()

  /** Call when the store got newer data in another way, such as a save. Ignores the response in flight. */
  settle() {
    this.set({ ...this.current, isAsking: false, isLoaded: true, error: undefined, isOffline: false })
  }

  /** Call when the store switches to other data, which has not been requested yet. */
  forget() {
    this.set(begin())
  }

  /** A list without pages, for the `listOf` of the design system. */
  listOf<Row>(rows: readonly Row[]): Pages<Row> {
    const { isWaiting, isFailed, isRefreshing, refresh } = this
    return { rows, isWaiting, isFailed, isRefreshing, refresh }
  }

  private set(course: Course) {
    runInAction(() => {
      this.course = course
    })
  }
}

/** Returns a function that repeats all failed requests, or undefined if none has failed. */
export const retryOf = (...loads: Load[]) => {
  const failed = loads.filter(({ isFailed }) => isFailed)
  return failed.length ? () => Promise.all(failed.map(({ refresh }) => refresh())) : undefined
}
