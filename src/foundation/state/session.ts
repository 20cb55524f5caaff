import { observable, runInAction } from 'mobx'

const session = observable.box({}, { deep: false })

/**
 * An object that is replaced at each sign-out. Compare it before and after a request to ignore responses from
 * an earlier session.
 */
export const currentSession = () => session.get()

export const endSession = () => runInAction(() => session.set({}))
