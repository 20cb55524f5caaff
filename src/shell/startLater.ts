import { preloadAnimations } from '@/design-system/assets/preloadAnimations'
import { runAfterInteractions } from '@/platform/interactions'

const later: (() => Promise<unknown>)[] = [
  preloadAnimations,
  // Calls from any feature look people's numbers up through it.
  () => import('@/features/contacts-support/api/ContactApi'),
]

/** What every run needs, though not its first screen. */
export function startLater() {
  runAfterInteractions(() => {
    for (const start of later) start().catch(() => undefined)
  })
}
