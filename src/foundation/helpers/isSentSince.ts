/** Allowed difference between the clocks of the server and the device. */
const CLOCKS_DIFFER_MS = 60_000

/** Whether a record that the server stored at `takenAt` can come from a request first sent at `triedAt`. */
export const isSentSince = (takenAt: string | number, triedAt: number) =>
  new Date(takenAt).getTime() > triedAt - CLOCKS_DIFFER_MS
