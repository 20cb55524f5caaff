// Logic tests run the browser versions of src/platform on plain Node. Defines the browser globals they use.

class MemoryStorage {
  private entries = new Map<string, string>()
  get length() {
    return this.entries.size
  }
  key = (index: number) => [...this.entries.keys()][index] ?? null
  getItem = (key: string) => this.entries.get(key) ?? null
  setItem = (key: string, value: string) => void this.entries.set(key, String(value))
  removeItem = (key: string) => void this.entries.delete(key)
  clear = () => this.entries.clear()
}

const scope = globalThis as Record<string, any>
scope.window ??= scope
Object.defineProperty(scope, 'localStorage', {
  value: new MemoryStorage(),
  configurable: true,
  writable: true,
})
scope.__DEV__ = false
scope.__APP_CONFIG__ = {
  API_BASE_URL: 'https://backend.test',
  ENV_NAME: 'Test',
  DEEP_LINKS_PREFIXES: 'https://staff.test',
}
