/**
 * Has the browser ask before the page itself goes away, by a reload, a closed tab or a way back to another site,
 * while `isUnsaved` says so. Ends with the returned function.
 */
export type GuardPageExit = (isUnsaved: () => boolean) => () => void
