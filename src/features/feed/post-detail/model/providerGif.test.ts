import { providerGifId } from './providerGif'

jest.mock('@/platform/build-constants', () => ({
  buildConstants: { GIF_MEDIA_HOSTS: 'media.gifs.example,media1.gifs.example' },
}))

test.each([
  ['https://media1.gifs.example/media/abc123/giphy.gif?cid=1', 'abc123'],
  ['https://media1.gifs.example/media/abc123/still.png?next=.gif', undefined],
  ['https://media.gifs.example.other.example/media/abc123/giphy.gif', undefined],
  ['https://other.example/media.gifs.example/abc123/giphy.gif', undefined],
  ['http://media.gifs.example/media/abc123/giphy.gif', undefined],
])('%s is the provider’s %s', (path, id) => {
  expect(providerGifId(path)).toBe(id)
})
