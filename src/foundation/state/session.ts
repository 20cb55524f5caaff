import { observable, runInAction } from 'mobx'

const session = observable.box({}, { deep: false })

/**
 * An object that is replaced at each sign-out. Compare it before and after a request to ignore responses from
 * an earlier session.
 */
export const currentSession = () => session.get()

export const endSession = () => runInAction(() => session.set({}))

/**
 * Returns a promise that never settles if the user has signed out meanwhile, so that the waiting action does
 * not continue.
 */
export function whileSignedIn<T>(work: Promise<T>): Promise<T> {
  const begun = currentSession()
  return new Promise((resolve, reject) => {
    work.then(
      (value) => begun === currentSession() && resolve(value),
      (error) => begun === currentSession() && reject(error),
    )
  })
}
