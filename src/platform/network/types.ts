/** Null while the system does not know. */
export type ConnectionListener = (isConnected: boolean | null) => void

export interface Network {
  /** Reports the present state soon after the call, then every change. Returns the unsubscribe operation. */
  subscribe(listener: ConnectionListener): () => void
}
