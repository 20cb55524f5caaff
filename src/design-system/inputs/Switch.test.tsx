import { render } from '@testing-library/react-native'
import { playHaptic } from '@/platform/haptics'
import { Switch } from './Switch'

jest.mock('@/platform/haptics', () => ({ playHaptic: jest.fn() }))

it('plays a haptic when the value changes, but not on mount', () => {
  const { rerender } = render(<Switch isActive />)
  rerender(<Switch isActive size="small" />)
  expect(playHaptic).not.toHaveBeenCalled()
  rerender(<Switch isActive={false} />)
  expect(playHaptic).toHaveBeenCalledTimes(1)
})
