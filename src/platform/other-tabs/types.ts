/**
 * Restarts the app in this browser tab as soon as `isOurs` returns false, because another tab has signed the
 * user out or another user in.
 */
export type RestartUnless = (isOurs: () => boolean) => void
