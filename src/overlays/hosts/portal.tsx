import {
  createContext,
  Fragment,
  type ReactNode,
  useContext,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react'

type Entry = { id: string; content: ReactNode }

function createPortals() {
  const hosts = new Map<string, Entry[]>()
  const listeners = new Set<() => void>()
  const update = (host: string, entries: Entry[]) => {
    hosts.set(host, entries)
    for (const listener of listeners) listener()
  }
  const none: Entry[] = []
  const entriesOf = (host: string) => hosts.get(host) ?? none
  return {
    entriesOf,
    /** An updated entry keeps its position. A new one is added on top. */
    put(host: string, entry: Entry) {
      const entries = entriesOf(host)
      const known = entries.some(({ id }) => id === entry.id)
      update(host, known ? entries.map((old) => (old.id === entry.id ? entry : old)) : [...entries, entry])
    },
    remove(host: string, id: string) {
      update(
        host,
        entriesOf(host).filter((entry) => entry.id !== id),
      )
    },
    subscribe(listener: () => void) {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
  }
}

const Portals = createContext<ReturnType<typeof createPortals> | null>(null)

function usePortals() {
  const portals = useContext(Portals)
  if (!portals) throw new Error('Please wrap `PortalProvider` around portals and their hosts')
  return portals
}

export function PortalProvider({ children }: { children: ReactNode }) {
  const [portals] = useState(createPortals)
  return <Portals value={portals}>{children}</Portals>
}

/** Renders the children of all portals with this host name, in the order in which they mounted. */
export function PortalHost({ name }: { name: string }) {
  const { subscribe, entriesOf } = usePortals()
  const entries = useSyncExternalStore(subscribe, () => entriesOf(name))
  return entries.map(({ id, content }) => <Fragment key={id}>{content}</Fragment>)
}

/** Renders its children in the `PortalHost` with that name. */
export function Portal({ hostName, children }: { hostName: string; children: ReactNode }) {
  const portals = usePortals()
  const id = useId()
  useLayoutEffect(() => portals.put(hostName, { id, content: children }), [portals, hostName, id, children])
  useLayoutEffect(() => () => portals.remove(hostName, id), [portals, hostName, id])
  return null
}
