import { render, screen } from '@testing-library/react-native'
import { ConversationItem } from './ConversationItem'

test('a conversation without a creation time shows when it was last updated', () => {
  const item = { id: '1', name: 'Parking', updatedAt: new Date().toISOString() }
  render(<ConversationItem item={item} onOpen={jest.fn()} onMenuOpen={jest.fn()} />)
  expect(screen.getByText('Now')).toBeVisible()
})
