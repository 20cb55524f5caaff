// Component tests resolve phone file suffixes, but take the browser versions of src/platform. They need no
// native modules.

import { notifyManager } from '@tanstack/react-query'

const scope = globalThis as Record<string, any>
scope.__APP_CONFIG__ = { API_BASE_URL: 'https://backend.test', ENV_NAME: 'Test' }

// Delays query cache notifications, as on a busy machine. A test that does not wait for the updated screen
// then always fails, not just once in a hundred runs.
notifyManager.setScheduler((notify) => setTimeout(notify, 10))
