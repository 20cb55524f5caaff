import CodePush from '@revopush/react-native-code-push'
import { updates } from './index.native'

jest.mock('@revopush/react-native-code-push', () => ({
  checkForUpdate: jest.fn(),
  getUpdateMetadata: jest.fn(async () => null),
  UpdateState: { PENDING: 1 },
  InstallMode: { ON_NEXT_RESTART: 1, ON_NEXT_RESUME: 2 },
}))
jest.mock('expo-application', () => ({}))
jest.mock('@/platform/build-constants', () => ({ buildConstants: { UPDATE_PUBLIC_KEY: 'key' } }))

const check = jest.mocked(CodePush.checkForUpdate)

// The native code sets `bundlePath` for a package that it has verified, but not for a plain script.
test.each([
  ['a signed package', { bundlePath: 'CodePush/main.jsbundle' }, ['downloading', 'installing', 'installed']],
  ['a bare script', {}, ['downloading', 'error']],
])('an update with %s goes through the states %j', async (_, downloaded, steps) => {
  const install = jest.fn()
  check.mockResolvedValue({ download: async () => ({ ...downloaded, isMandatory: false, install }) } as never)
  const seen: string[] = []
  await updates.sync('key', (status) => seen.push(status)).catch(() => undefined)
  expect(seen).toEqual(['checking', ...steps])
  expect(install.mock.calls).toEqual(
    steps.includes('installed') ? [[CodePush.InstallMode.ON_NEXT_RESTART]] : [],
  )
})
