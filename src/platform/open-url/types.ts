/** Hands an address to the system; rejects when it is not a safe one or nothing can open it. */
export type OpenUrl = (url: string) => Promise<void>
