import { preloadAnimations } from '@/design-system/assets/preloadAnimations'
import { loadNamedIcons } from '@/design-system/icons/drawing/namedIcons'
import { loadAllLanguages } from '@/i18n/i18n'
import { runAfterInteractions } from '@/platform/interactions'

const later: (() => Promise<unknown>)[] = [
  loadAllLanguages,
  preloadAnimations,
  loadNamedIcons,
  // Calls from any feature look people's numbers up through it.
  () => import('@/features/contacts-support'),
]

/** What every run needs, though not its first screen. */
export function startLater() {
  runAfterInteractions(() => {
    for (const start of later) start().catch(() => undefined)
  })
}
