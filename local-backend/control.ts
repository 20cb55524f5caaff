export interface Fault {
  /** A path prefix, or a pattern in which `*` stands for any run of characters. */
  path: string
  method?: string
  /**
   * A status (401, 500, 204, …) or one of the faulty responses below. Without it the request is only delayed.
   * With "cut" and "lost" the server still carries out the request.
   */
  kind?: number | 'error200' | 'list' | 'record' | 'sso' | 'hang' | 'cut' | 'lost'
  /** Milliseconds to wait before the request is handled. */
  delay?: number
  /** How many requests are affected. Default: all. */
  times?: number
}

export interface LoggedRequest {
  method: string
  path: string
  query: Record<string, string>
  /** The JSON that was sent, if any. */
  body?: any
  time: number
  status?: number
}

export interface UpdateOffer {
  storeVersion?: string
  releaseNote?: string
  package?: Record<string, unknown>
}

export interface PushMessage {
  notification?: { title?: string; body?: string }
  data?: Record<string, string>
}

const MAX_KEPT = 5000

const matches = (fault: Fault, method: string, path: string) => {
  if (fault.method && fault.method.toUpperCase() !== method) return false
  if (!fault.path.includes('*')) return path.startsWith(fault.path)
  const pattern = fault.path.split('*').map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'))
  return new RegExp(`^${pattern.join('.*')}$`).test(path)
}

/** The faults, logs and settings that tests and demos control from outside. */
export class Control {
  faults: Fault[] = []
  requests: LoggedRequest[] = []
  crashes: unknown[] = []
  analytics: unknown[] = []
  remoteSettings: Record<string, string> = {}
  updates: UpdateOffer = {}
  private listeners = new Set<(message: PushMessage) => void>()

  reset() {
    this.faults = []
    this.requests = []
    this.crashes = []
    this.analytics = []
    this.remoteSettings = { required_force_update: 'false', STORE_URL: 'https://store.zuridor.example/app' }
    this.updates = {}
  }

  takeFault(method: string, path: string) {
    const fault = this.faults.find((each) => matches(each, method, path))
    if (fault?.times !== undefined && --fault.times <= 0) {
      this.faults = this.faults.filter((each) => each !== fault)
    }
    return fault
  }

  log(request: LoggedRequest) {
    this.requests.push(request)
    if (this.requests.length > MAX_KEPT) this.requests.shift()
  }

  keep(kind: 'crashes' | 'analytics', record: unknown) {
    this[kind].push(record)
    if (this[kind].length > MAX_KEPT) this[kind].shift()
  }

  onPush(listener: (message: PushMessage) => void) {
    this.listeners.add(listener)
    return () => this.listeners.delete(listener)
  }

  /** Returns the number of open apps that received the message. */
  push(message: PushMessage) {
    for (const listener of this.listeners) listener(message)
    return this.listeners.size
  }
}
