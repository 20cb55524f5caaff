import { types } from 'mobx-state-tree'
import { i18n } from '@/i18n/i18n'

export const IntroductionStore = types.model('IntroductionStore', {
  currentLanguage: types.optional(types.string, () => i18n.language),
  introductions: types.optional(types.map(types.string), { en: '' }),
})

export const createIntroductionStore = () => types.optional(IntroductionStore, {})
