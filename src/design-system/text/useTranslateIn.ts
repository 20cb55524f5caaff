import { useCallback, useSyncExternalStore } from 'react'
import { i18n } from '@/i18n/i18n'
import { useLanguage } from '@/i18n/useLanguage'
import { type MultilangOptions, translate } from './translate'

const subscribe = (changed: () => void) => {
  i18n.on('loaded', changed)
  return () => i18n.off('loaded', changed)
}

/**
 * Returns `translate` for the given language, by default the app language. Re-renders when that language has
 * loaded, since a browser loads languages on demand.
 */
export function useTranslateIn(language?: string) {
  const appLanguage = useLanguage()
  const lng = language ?? appLanguage
  const isThere = () => i18n.hasResourceBundle(lng, 'translation')
  useSyncExternalStore(subscribe, isThere, isThere)
  return useCallback<typeof translate>(
    (textKey, options?: MultilangOptions) => translate(textKey, { ...options, lng }),
    [lng],
  )
}
