/**
 * Makes the browser ask the user before the page is closed, reloaded or left while `isUnsaved` returns true.
 * Returns the function that removes the guard.
 */
export type GuardPageExit = (isUnsaved: () => boolean) => () => void
