/**
 * Restarts the app in this browser tab as soon as `isOurs` returns false, because another tab has signed the
 * user out or another user in. `isSignedIn` tells whether this tab had a user.
 */
export type RestartUnless = (isOurs: () => boolean, isSignedIn: () => boolean) => void
