import { observable, runInAction } from 'mobx'

const visit = observable.box({}, { deep: false })

/** Another object for each person who signs in: what was asked for under an earlier one is for nobody any more. */
export const currentVisit = () => visit.get()

export const endVisit = () => runInAction(() => visit.set({}))
