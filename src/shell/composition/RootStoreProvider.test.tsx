import { act, render, screen } from '@testing-library/react-native'
import { StrictMode } from 'react'
import { Text } from 'react-native'
import { useInitialRootStore } from '@/foundation/state/useInitialRootStore'
import { useStores } from '@/foundation/state/useStores'
import { appStorage } from '@/foundation/storage/appStorage'
import { RootStoreProvider } from './RootStoreProvider'

// Creating the root store requests the remote settings at once.
jest.mock('@/platform/remote-settings', () => ({
  remoteSettings: { fetchAndActivate: () => Promise.reject(new Error('offline')) },
}))

const Name = () => <Text>{useStores().userStore.profile?.displayName}</Text>

function App({ onReady }: { onReady: () => void }) {
  return useInitialRootStore(onReady).rehydrated ? <Name /> : <Text>waiting</Text>
}

test('the first screen sees the stored user, also in strict mode', async () => {
  const profile = { userId: 'u1', domain: 'lan', displayName: 'Lan Nguyen', isNewUser: false, isActive: true }
  await appStorage.save('ROOT_STORE_USERSTORE', { currentVersion: 1, data: { profile } })
  const onReady = jest.fn()
  render(
    <StrictMode>
      <RootStoreProvider>
        <App onReady={onReady} />
      </RootStoreProvider>
    </StrictMode>,
  )
  expect(screen.getByText('waiting')).toBeTruthy()
  await act(async () => undefined)
  expect(screen.getByText('Lan Nguyen')).toBeTruthy()
  expect(onReady).toHaveBeenCalledTimes(1)
})
