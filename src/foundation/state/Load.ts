import { onlineManager } from '@tanstack/react-query'
import { computed, makeObservable, observable, onBecomeObserved, onBecomeUnobserved, runInAction } from 'mobx'
import { isMissing } from '@/foundation/http/isMissing'
import type { Pages } from '@/foundation/query/usePages'
import { currentSession } from './session'

type Course = {
  session: object
  question?: () => Promise<void>
  isAsking: boolean
  isHad: boolean
  /** Why the last question has no answer. */
  error?: unknown
  /** There was no connection when it was lost. */
  isOffline?: boolean
}

const begin = (): Course => ({ session: currentSession(), isAsking: false, isHad: false })

/**
 * What has become of something that a store asks the server for: nobody knows yet, it is there, it is gone, or it
 * could not be had. The answer itself is kept by the store. Only the answer to the newest question counts, and only
 * while the same person is signed in. What was lost is asked for again once the connection is back and it is on
 * screen.
 */
export class Load {
  private course = begin()

  constructor() {
    makeObservable<Load, 'course' | 'current'>(this, { course: observable.ref, current: computed })
    let stop = () => {}
    const name = 'current' as keyof Load
    onBecomeObserved(this, name, () => {
      stop = onlineManager.subscribe((isOnline) => isOnline && this.isFailed && this.refresh())
      // After the drawing that has brought it on screen.
      queueMicrotask(() => {
        if (this.current.isOffline && onlineManager.isOnline()) void this.refresh()
      })
    })
    onBecomeUnobserved(this, name, () => stop())
  }

  private get current() {
    return this.course.session === currentSession() ? this.course : begin()
  }

  /** Nobody knows yet. */
  get isWaiting() {
    const { isHad, isAsking, error } = this.current
    return !isHad && (isAsking || !error)
  }
  /** An answer has come, now or before. */
  get isHad() {
    return this.current.isHad
  }
  get isAsking() {
    return this.current.isAsking
  }
  get isRefreshing() {
    return this.isAsking && this.isHad
  }
  /** The server has no such thing, or not any more. */
  get isGone() {
    return !this.isAsking && isMissing(this.error)
  }
  /** The last question could not be answered. What was there before stays. */
  get isFailed() {
    return !this.isAsking && !!this.error && !isMissing(this.error)
  }
  get error() {
    return this.current.error
  }

  /**
   * Asks, and hands the answer to the store if it is still wanted; `take` refuses one that it cannot read by failing.
   * Never fails its caller.
   */
  async ask<Answer>(find: () => Promise<Answer>, take: (answer: Answer) => void) {
    const { isHad, error } = this
    const question = () => this.ask(find, take)
    const asked: Course = { session: currentSession(), question, isAsking: true, isHad, error }
    this.set(asked)
    const isWanted = () => this.current === asked
    try {
      const answer = await find()
      if (!isWanted()) return
      take(answer)
      this.set({ ...asked, isAsking: false, isHad: true, error: undefined })
    } catch (lost) {
      if (!isWanted()) return
      const error = lost || new Error('No answer')
      const isOffline = !onlineManager.isOnline()
      this.set({ ...asked, isAsking: false, isHad: isHad && !isMissing(error), error, isOffline })
    }
  }

  /** Asks the last question once more. */
  refresh = async () => this.current.question?.()

  /** The store knows it from elsewhere, such as a save: what is on its way is older. */
  settle() {
    this.set({ ...this.current, isAsking: false, isHad: true, error: undefined, isOffline: false })
  }

  /** The store now stands for something else, of which nobody knows anything yet. */
  forget() {
    this.set(begin())
  }

  /** A list that comes in one piece, for `listOf`. */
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

/** Asks again for those that could not be had; nothing while there are none. */
export const retryOf = (...loads: Load[]) => {
  const failed = loads.filter(({ isFailed }) => isFailed)
  return failed.length ? () => Promise.all(failed.map(({ refresh }) => refresh())) : undefined
}
