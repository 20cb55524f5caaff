import { useCallback, useSyncExternalStore } from 'react'
import { i18n } from '@/i18n/i18n'
import { useLanguage } from '@/i18n/useLanguage'
import { type MultilangOptions, translate } from './translate'

const subscribe = (changed: () => void) => {
  i18n.on('loaded', changed)
  return () => i18n.off('loaded', changed)
}

/**
 * `translate` in the language of what is shown, or the app's own. A browser may still be fetching that language: the
 * component is drawn again once it is there.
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
