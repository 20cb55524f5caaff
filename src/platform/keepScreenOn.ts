import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'
import { quietly } from './quietly'

let calls = 0

/** Keeps the phone's screen on until the returned function is called. */
export function keepScreenOn() {
  const tag = `screen-${++calls}`
  void quietly(() => activateKeepAwakeAsync(tag))
  return () => void quietly(() => deactivateKeepAwake(tag))
}
