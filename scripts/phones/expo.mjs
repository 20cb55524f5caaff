import { randomFillSync } from 'node:crypto'
import { anything } from './system.mjs'

class EventEmitter {
  addListener() {
    return { remove() {} }
  }
  removeListener() {}
  removeAllListeners() {}
  emit() {}
  listenerCount() {
    return 0
  }
}
export class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}
class NativeModule extends EventEmitter {}

class FileOrFolder extends SharedObject {
  exists = false
  size = 1000
  constructor(...path) {
    super()
    this.uri = String(path[0]?.uri ?? path[0] ?? 'file:///x')
  }
  validatePath() {}
  create() {}
  delete() {}
  open() {
    return { writeBytes() {}, close() {} }
  }
}

/** Three photos of the phone's library, with URIs in the format of each system. */
const pictures = (os) =>
  [1, 2, 3].map((number) => ({
    id: `${number}`,
    uri:
      os === 'ios'
        ? `ph://1234567${number}-1234-1234-1234-123456789012/L0/001`
        : `file:///storage/emulated/0/DCIM/${number}.jpg`,
    filename: `${number}.jpg`,
    mediaType: 'photo',
    width: 4000,
    height: 3000,
    duration: 0,
  }))

const permission = { granted: true, canAskAgain: true, status: 'granted', expires: 'never' }

/** Mocks the native part of Expo's modules. Async functions not listed here return a granted permission. */
export function createExpo({ os, settings, locale, expoFetch, stored, connection }) {
  const [languageCode, regionCode] = locale.split('-')
  const region = { languageTag: locale, languageCode, regionCode, languageRegionCode: regionCode }
  const known = {
    ExpoApplication: { nativeApplicationVersion: '1.0.0', applicationId: 'org.example.zuridor' },
    ExpoCrypto: { getRandomValues: randomFillSync },
    ExpoFetchModule: expoFetch,
    ExpoLocalization: { getLocales: () => [region], getCalendars: () => [] },
    ExpoMediaLibrary: {
      getAssetsAsync: async () => ({ assets: pictures(os), hasNextPage: false }),
      SortBy: { creationTime: 'creationTime', modificationTime: 'modificationTime' },
      MediaType: { photo: 'photo', video: 'video' },
    },
    ExpoNetwork: {
      getNetworkStateAsync: async () => ({ isConnected: connection.isConnected }),
      addListener(_event, listener) {
        connection.listeners.add(listener)
        return { remove: () => connection.listeners.delete(listener) }
      },
    },
    ExpoSecureStore: {
      getValueWithKeySync: (key) => stored.get(key) ?? null,
      setValueWithKeySync: (value, key) => void stored.set(key, value),
    },
    ExponentConstants: {
      manifest: JSON.stringify({ name: 'zuRidor', slug: 'zuridor', version: '1.0.0', extra: settings }),
      executionEnvironment: 'standalone',
      statusBarHeight: 50,
    },
    FileSystem: {
      FileSystemFile: FileOrFolder,
      FileSystemDirectory: FileOrFolder,
      cacheDirectory: 'file:///cache/',
      documentDirectory: 'file:///documents/',
      bundleDirectory: 'file:///bundle/',
    },
  }
  const moduleOf = (name) =>
    new Proxy(Object.assign(new NativeModule(), known[name]), {
      get(target, key) {
        if (key in target || typeof key === 'symbol' || key === 'then') return target[key]
        if (/^[A-Z]/.test(key)) return class extends SharedObject {}
        return key.endsWith('Async') ? async () => permission : () => anything(`${name}.${key}`)
      },
      has: () => true,
    })
  const modules = new Map()
  const isMissing = (name) => ['ExpoUpdates', 'ExpoGo', 'ExpoDevMenu', 'NativeModulesProxy'].includes(name)

  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    uuidv4: () => 'x',
    uuidv5: () => 'x',
    getViewConfig: () => ({ validAttributes: { source: true, contentFit: true }, directEventTypes: {} }),
    modules: new Proxy(
      {},
      {
        get(_, name) {
          if (typeof name !== 'string' || isMissing(name)) return undefined
          if (!modules.has(name)) modules.set(name, moduleOf(name))
          return modules.get(name)
        },
        has: () => true,
      },
    ),
  }
}
