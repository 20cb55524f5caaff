import { onlineManager } from '@tanstack/react-query'
import { preloadAnimations } from '@/design-system/assets/preloadAnimations'
import { loadNamedIcons } from '@/design-system/icons/drawing/namedIcons'
import { loadAllLanguages } from '@/i18n/i18n'
import { runAfterInteractions } from '@/platform/interactions'
import { loadScreen } from './navigation/screenTable'

const later: (() => Promise<unknown>)[] = [
  loadAllLanguages,
  preloadAnimations,
  loadNamedIcons,
  // Calls from any feature look people's numbers up through it.
  () => import('./numberLookup'),
  // The one large screen that people open at any time, from the middle of the tab bar.
  () => loadScreen('aiChatbot'),
]

/** What is lost on the way is tried again when the connection changes. */
const begin = (start: () => Promise<unknown>) =>
  void start().catch(() => {
    const stop = onlineManager.subscribe(() => {
      stop()
      begin(start)
    })
  })

/** What every run needs, though not its first screen. */
export const startLater = () => void runAfterInteractions(() => later.forEach(begin))
