import { render } from '@testing-library/react-native'
import { playHaptic } from '@/platform/haptics'
import { Switch } from './Switch'

jest.mock('@/platform/haptics', () => ({ playHaptic: jest.fn() }))

it('is felt when it changes, not when it appears', () => {
  const { rerender } = render(<Switch isActive />)
  rerender(<Switch isActive size="small" />)
  expect(playHaptic).not.toHaveBeenCalled()
  rerender(<Switch isActive={false} />)
  expect(playHaptic).toHaveBeenCalledTimes(1)
})
