import { onlineManager } from '@tanstack/react-query'
import { preloadAnimations } from '@/design-system/assets/preloadAnimations'
import { loadNamedIcons } from '@/design-system/icons/drawing/namedIcons'
import { loadAllLanguages } from '@/i18n/i18n'
import { files } from '@/platform/files'
import { runAfterInteractions } from '@/platform/interactions'
import { quietly } from '@/platform/quietly'
import { loadScreen } from './navigation/screenTable'

const later: (() => Promise<unknown>)[] = [
  loadAllLanguages,
  preloadAnimations,
  loadNamedIcons,
  // Registers `ContactApi`, with which every feature looks up a person's phone number before a call.
  () => import('./numberLookup'),
  // A large screen that the user can open at any time, from the middle of the tab bar.
  () => loadScreen('aiChatbot'),
]

/** Repeats a failed load when the connection changes. */
const begin = (start: () => Promise<unknown>) =>
  void start().catch(() => {
    const stop = onlineManager.subscribe(() => {
      stop()
      begin(start)
    })
  })

/** Loads what the app always needs, but not for its first screen, and deletes the files of earlier days. */
export const startLater = () =>
  void runAfterInteractions(() => {
    later.forEach(begin)
    void quietly(files.removeOldFiles)
  })
