const PRODUCTION = { ENV_NAME: 'Prod', PRODUCTION_SIGN_IN_SCOPE: 'scope' }

/** Evaluates the configuration of a build with these settings, and returns what the app gets to read. */
function configure(settings: Record<string, string>) {
  const before = process.env
  process.env = settings as NodeJS.ProcessEnv
  try {
    let config: any
    jest.isolateModules(() => {
      config = require('../../../app.config').default
    })
    const { API_BASE_URL, DEEP_LINKS_PREFIXES } = config.extra
    return [API_BASE_URL, DEEP_LINKS_PREFIXES]
  } finally {
    process.env = before
  }
}

test.each([
  [{}, undefined, ''],
  [{ API_BASE_URL: '', DEEP_LINKS_PREFIXES: '' }, undefined, ''],
  [{ API_BASE_URL: 'http://192.168.1.5:4000' }, 'http://192.168.1.5:4000', ''],
  [{ ...PRODUCTION, API_BASE_URL: 'https://a.test/staff/' }, 'https://a.test/staff', ''],
  [
    { DEEP_LINKS_PREFIXES: 'https://a.test/, https://B.test:8443 ,' },
    undefined,
    'https://a.test,https://b.test:8443',
  ],
])('a build with %j can be used', (settings, apiUrl, portals) => {
  expect(configure(settings)).toEqual([apiUrl, portals])
})

test.each<[string, Record<string, string>]>([
  ['API_BASE_URL', { API_BASE_URL: 'api.company.com' }],
  ['API_BASE_URL', { API_BASE_URL: 'localhost:4000' }],
  ['API_BASE_URL', { API_BASE_URL: 'https://' }],
  ['API_BASE_URL', PRODUCTION],
  ['API_BASE_URL', { ...PRODUCTION, API_BASE_URL: 'http://api.company.com' }],
  ['DEEP_LINKS_PREFIXES', { DEEP_LINKS_PREFIXES: 'https://a.test,b.test' }],
  ['DEEP_LINKS_PREFIXES', { DEEP_LINKS_PREFIXES: 'https://a.test;https://b.test' }],
  ['DEEP_LINKS_PREFIXES', { DEEP_LINKS_PREFIXES: 'https://a.test/portal' }],
])('a wrong %s stops the build: %j', (name, settings) => {
  expect(() => configure(settings)).toThrow(`${name} needs`)
})
