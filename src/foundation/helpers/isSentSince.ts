/** The clocks of the server and of the device need not agree. */
const CLOCKS_DIFFER_MS = 60_000

/** Whether the server may have taken something after it was first sent from here. */
export const isSentSince = (takenAt: string | number, triedAt: number) =>
  new Date(takenAt).getTime() > triedAt - CLOCKS_DIFFER_MS
