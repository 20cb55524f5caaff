import { openKeyValueStore } from '@/platform/kv'
import type Helper from './ImageCacheHelper'

let waiting: (() => void)[] = []
jest.mock('@/platform/interactions', () => ({
  runAfterInteractions: (work: () => void) => waiting.push(work),
}))

const store = openKeyValueStore('@CACHING_IMAGE_SIZE')
const size = { width: 300, height: 200 }

/** Returns a new instance, as after an app start. */
function start(): Helper {
  waiting = []
  let helper: Helper | undefined
  jest.isolateModules(() => {
    helper = require('./ImageCacheHelper').default.instance
  })
  return helper!
}
const settle = () => {
  for (const work of waiting) work()
}

beforeEach(() => {
  store.clearAll()
  globalThis.requestAnimationFrame = (work) => {
    waiting.push(() => work(0))
    return 0
  }
})

test('picture sizes are available immediately, and are stored for the next start', () => {
  const first = start()
  first.setItem('https://files.test/a.png', size)
  first.setAssetLocal(7, size)
  expect(first.getItem('https://files.test/a.png')).toEqual(size)
  settle()

  const second = start()
  expect(second.hasExisting('https://files.test/a.png')).toBe(false)
  settle()
  expect(second.getItem('https://files.test/a.png')).toEqual(size)
  expect(second.getAssetLocal(7)).toEqual(size)

  second.clearCache()
  expect(second.hasExisting('https://files.test/a.png')).toBe(false)
  expect(store.getAllKeys()).toHaveLength(2)
})

test('invalid stored sizes are removed, and sizes measured since the start replace stored ones', () => {
  store.set('broken', '{')
  store.set('a', JSON.stringify({ width: 1, height: 1 }))
  const helper = start()
  helper.setItem('a', size)
  settle()
  expect(store.getAllKeys()).toEqual(['a'])
  expect(helper.getItem('a')).toEqual(size)
})

test.each(['blob:https://app.test/1', 'data:image/png;base64,AAAA'])(
  'the size of %s is cached, but not stored',
  (address) => {
    const helper = start()
    helper.setItem(address, size)
    settle()
    expect(helper.hasExisting(address)).toBe(true)
    expect(store.getAllKeys()).toEqual([])
  },
)
