// Component tests run with phone suffixes, but without a phone: the platform layer takes its browser forms.
// They need no native module.

import { notifyManager } from '@tanstack/react-query'

const scope = globalThis as Record<string, any>
scope.__APP_CONFIG__ = { API_BASE_URL: 'https://backend.test', ENV_NAME: 'Test' }

// A cached change reaches its readers a moment later, as on a busy machine: a test that does not wait for what it
// looks at always fails, not once in a hundred runs.
notifyManager.setScheduler((notify) => setTimeout(notify, 10))
