import { gridTiles, ratioTemplate, THUMBNAIL_MAX_HEIGHT } from './gridLayout'
import { registerUrlVideoHandle, removeUrlVideoHandle } from './videoPosterQueue'

test.each([
  [1000, 950, '1:1'],
  [1100, 1000, '2:1'],
  [900, 1000, '2:3'],
  [950, 1000, '1:1'],
  [12000, 1000, '1:1'],
])('a first picture of %i × %i takes the layout %s', (width, height, expected) => {
  expect(ratioTemplate({ width, height })).toBe(expected)
})

const landscape = { width: 1600, height: 900 }
const portrait = { width: 900, height: 1600 }
const square = { width: 1, height: 1 }

test.each([landscape, portrait, square])(
  'the tiles of every collage fill its box without overlaps: %j',
  (first) => {
    for (const count of [1, 2, 3, 4, 5, 9]) {
      const tiles = gridTiles({ count, first, width: 375 })
      expect(tiles).toHaveLength(Math.min(count, 5))
      expect(Math.max(...tiles.map(({ x, width }) => x + width))).toBeCloseTo(375)
      for (const [index, a] of tiles.entries()) {
        for (const b of tiles.slice(index + 1)) {
          const isApart =
            a.x + a.width <= b.x - 1.9 || a.y + a.height <= b.y - 1.9 || b.y + b.height <= a.y - 1.9
          expect(isApart).toBe(true)
        }
      }
    }
  },
)

test('a tall picture is limited to the maximum height, but never below the minimum height', () => {
  const height = (bounds: object) =>
    gridTiles({ count: 1, first: { width: 1, height: 9 }, width: 375, ...bounds })[0].height
  expect(height({})).toBe(THUMBNAIL_MAX_HEIGHT)
  expect(height({ maxHeight: 100 })).toBe(140)
  expect(height({ maxHeight: 100, minHeight: 50 })).toBe(100)
})

const makers: { address: string; made: () => void; failed: () => void }[] = []
jest.mock('@/platform/interactions', () => ({ runAfterInteractions: (work: () => void) => work() }))
jest.mock('@/platform/video-poster', () => ({
  makeVideoPoster: (address: string) =>
    new Promise((resolve, reject) => {
      makers.push({
        address,
        made: () => resolve({ uri: `${address}.jpg`, width: 2, height: 1 }),
        failed: () => reject(),
      })
    }),
}))
const settled = () => new Promise((resolve) => setImmediate(resolve))
const tile = () => ({ onMade: jest.fn(), onFailed: jest.fn() })

test('video posters are made one at a time, and an unmounted tile does not cancel those of other tiles', async () => {
  const [a, sameAsA, b, c] = [tile(), tile(), tile(), tile()]
  registerUrlVideoHandle('a', a)
  registerUrlVideoHandle('a', sameAsA)
  registerUrlVideoHandle('b', b)
  registerUrlVideoHandle('c', c)
  removeUrlVideoHandle('a', a)
  expect(makers.map(({ address }) => address)).toEqual(['a'])

  makers[0].made()
  await settled()
  expect(a.onMade).not.toHaveBeenCalled()
  expect(sameAsA.onMade).toHaveBeenCalledWith({ uri: 'a.jpg', width: 2, height: 1 })

  // Tile `b` unmounts while its poster is being made: `c` is next, and the late result of `b` is ignored.
  removeUrlVideoHandle('b', b)
  expect(makers.map(({ address }) => address)).toEqual(['a', 'b', 'c'])
  makers[1].failed()
  makers[2].failed()
  await settled()
  expect(b.onFailed).not.toHaveBeenCalled()
  expect(c.onFailed).toHaveBeenCalledTimes(1)
})

test('at most three videos are open at once, even if their tiles unmount', async () => {
  const addresses = ['d', 'e', 'f', 'g']
  const before = makers.length
  for (const address of addresses) {
    const passing = tile()
    registerUrlVideoHandle(address, passing)
    if (address !== 'g') removeUrlVideoHandle(address, passing)
  }
  expect(makers.slice(before).map(({ address }) => address)).toEqual(['d', 'e', 'f'])
  makers[before].failed()
  await settled()
  expect(makers.at(-1)?.address).toBe('g')
})
