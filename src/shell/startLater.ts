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
  () => import('@/features/contacts-support'),
  // The one large screen that people open at any time, from the middle of the tab bar.
  () => loadScreen('aiChatbot'),
]

/** What every run needs, though not its first screen. */
export function startLater() {
  runAfterInteractions(() => {
    for (const start of later) start().catch(() => undefined)
  })
}
