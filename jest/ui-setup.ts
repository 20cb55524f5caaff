// Component tests run with phone suffixes, but without a phone: the platform layer takes its browser forms.
// They need no native module.

const scope = globalThis as Record<string, any>
scope.__APP_CONFIG__ = { API_BASE_URL: 'https://backend.test', ENV_NAME: 'Test' }
