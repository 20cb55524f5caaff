type Listener = (payload?: any) => void
export type EventSubscription = { remove: () => void }

const listeners = new Map<string, Set<{ listener: Listener }>>()

/** The app-wide event bus: synchronous, in the order of subscription, without replay. */
export const MyEventEmitter = {
  emit(name: string, payload?: unknown) {
    for (const { listener } of [...(listeners.get(name) ?? [])]) listener(payload)
  },

  addListener(name: string, listener: Listener): EventSubscription {
    const entry = { listener }
    const entries = listeners.get(name) ?? new Set()
    listeners.set(name, entries.add(entry))
    return { remove: () => void entries.delete(entry) }
  },
}
