import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { AiChatbotServices } from '../../services/AiChatbotServices'
import { AudioAttachmentCard } from './AudioAttachmentCard'
import { Sound } from './Sound'

jest.mock('./Sound', () => ({ Sound: jest.fn(() => null) }))
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({ isFocused: () => true }),
}))

test('a press plays a sound whose URL has expired, but requests a new URL only once', async () => {
  let requests = 0
  jest
    .spyOn(AiChatbotServices, 'getAttachmentViewUrl')
    .mockImplementation(async () => ({ viewUrl: `https://a.vn/${++requests}`, originalFileName: '' }))
  const sound = () => jest.mocked(Sound).mock.lastCall![0]
  const plays = (address: string) =>
    waitFor(() => expect(sound()).toMatchObject({ address, isPlaying: true }))
  const fail = () => act(async () => sound().onStatus({ error: 'HTTP 403' } as never))
  render(
    <AudioAttachmentCard
      item={{ attachmentId: 'a', fileName: 'memo.wav', mimeType: 'audio/wav' } as never}
    />,
  )

  fireEvent.press(screen.getByLabelText('Play'))
  await plays('https://a.vn/1')
  fireEvent.press(screen.getByLabelText('Pause'))
  fireEvent.press(await screen.findByLabelText('Play'))
  await fail()
  await plays('https://a.vn/2')
  await fail()
  expect(screen.getByLabelText('Play')).toBeTruthy()
  expect(requests).toBe(2)
})
