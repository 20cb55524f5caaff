import type { AppEvents, EventName } from './appEvents'

type Listener<Name extends EventName> = (payload: AppEvents[Name]) => void
type Payload<Name extends EventName> = undefined extends AppEvents[Name]
  ? [payload?: AppEvents[Name]]
  : [payload: AppEvents[Name]]
export type EventSubscription = { remove: () => void }

const listeners = new Map<string, Set<{ listener: Listener<any> }>>()

/** The app-wide event bus: synchronous, in the order of subscription, without replay. */
export const MyEventEmitter = {
  emit<Name extends EventName>(name: Name, ...[payload]: Payload<Name>) {
    for (const { listener } of [...(listeners.get(name) ?? [])]) listener(payload)
  },

  addListener<Name extends EventName>(name: Name, listener: Listener<Name>): EventSubscription {
    const entry = { listener }
    const entries = listeners.get(name) ?? new Set()
    listeners.set(name, entries.add(entry))
    return { remove: () => void entries.delete(entry) }
  },
}
