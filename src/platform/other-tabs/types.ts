/**
 * Opens the app anew in this tab as soon as `isOurs` says no: another tab of the browser has signed its person out, or
 * somebody else in.
 */
export type StartAnewUnless = (isOurs: () => boolean) => void
