import { cast, flow, getSnapshot, type IAnyStateTreeNode, types } from 'mobx-state-tree'
import isEqual from 'react-fast-compare'
import { type AppLanguageCode, LANGUAGE_LIST_WITH_PRIORITY } from '@/foundation/constants/AppConstants'
import { MyEventEmitter } from '@/foundation/events/MyEventEmitter'
import { sleep } from '@/foundation/helpers/sleep'
import { goBack, screenStaysInFront } from '@/foundation/navigation/navigationService'
import { pageInFront } from '@/foundation/navigation/pageOf'
import { getRootStore } from '@/foundation/state/getRootStore'
import { i18n } from '@/i18n/i18n'
import { hideActionSheet, showActionSheet, showBottomSheet, showSnackBar } from '@/overlays/hosts/calls'
import { focusedInput } from '@/overlays/hosts/focusedInput'
import { runAfterInteractions } from '@/platform/interactions'
import { keyboard } from '@/platform/keyboard'
import { SkillHelper } from '../services/SkillHelper'
import { SkillServices } from '../services/SkillServices'
import { UserServices } from '../services/UserServices'
import {
  IntroductionModel,
  type IntroductionRecord,
  SkillModel,
  type SkillRecord,
  type SkillType,
  type UserRecord,
} from './UserModel'

const SAVE_DELAY_MS = 300

const emptyIntroduction = () =>
  SkillHelper.formatIntroduction({ multiLanguageData: { en: { description: '' } } })
const appLanguage = () => i18n.language as AppLanguageCode

type Edited = {
  introduction?: IntroductionRecord | null
  skills: readonly SkillRecord[]
  coreValues: readonly SkillRecord[]
}

const lists = { skills: types.array(SkillModel), coreValues: types.array(SkillModel) }
const InitialData = types.model({ introduction: types.maybeNull(IntroductionModel), ...lists })

const isSame = (one: IAnyStateTreeNode, other: IAnyStateTreeNode) =>
  isEqual(getSnapshot(one), getSnapshot(other))

/** The exact text, for comparison: a changed blank line or angle bracket is an edit, too. */
const textIn = (introduction: IntroductionRecord | null | undefined, code: AppLanguageCode) =>
  introduction?.multiLanguageData[code]?.description ?? ''

type Edits = Edited & { introduction: IntroductionRecord; initData: Edited }

/**
 * The current profile with the parts that were edited here. A save sends all parts, so an outdated one would
 * undo changes made on another device.
 */
function withEdits(profile: Partial<Edited>, { introduction, skills, coreValues, initData }: Edits) {
  const texts = { ...(profile.introduction ?? emptyIntroduction()).multiLanguageData }
  for (const code of LANGUAGE_LIST_WITH_PRIORITY) {
    if (textIn(introduction, code) !== textIn(initData.introduction, code)) {
      texts[code] = introduction.multiLanguageData[code]
    }
  }
  return {
    introduction: { ...introduction, multiLanguageData: texts },
    skills: isEqual(skills, initData.skills) ? (profile.skills ?? []) : skills,
    coreValues: isEqual(coreValues, initData.coreValues) ? (profile.coreValues ?? []) : coreValues,
  }
}

/** The user's unsaved edits of their introduction, skills and core values. */
export const IntroductionStore = types
  .model('IntroductionStore', {
    introduction: types.optional(IntroductionModel, emptyIntroduction),
    ...lists,
    /** The language whose text is edited and in which skills are named. */
    lang: types.optional(types.frozen<AppLanguageCode>(), appLanguage),
    /** The saved profile that the edits are compared with. */
    initData: types.optional(InitialData, {}),
  })
  .volatile(() => ({
    isSubmitting: false,
    /** Incremented when the editor opens or closes, so that a late response can tell that it is outdated. */
    visit: 0,
    /** The edits were saved, or the user confirmed that they can be discarded. */
    isSettled: false,
  }))
  .views((self) => ({
    get description() {
      return self.introduction.multiLanguageData[self.lang]?.description ?? ''
    },
    /** `description` without the unsaved edits. */
    get knownDescription() {
      return self.initData.introduction?.multiLanguageData[self.lang]?.description ?? ''
    },
    get hasEdit() {
      const { initData, introduction } = self
      return (
        !isSame(self.skills, initData.skills) ||
        !isSame(self.coreValues, initData.coreValues) ||
        LANGUAGE_LIST_WITH_PRIORITY.some(
          (code) => textIn(introduction, code) !== textIn(initData.introduction, code),
        )
      )
    },
  }))
  .actions((self) => {
    const remove = (list: typeof self.skills, { id }: SkillRecord) => {
      const index = list.findIndex((skill) => skill.id === id)
      if (index >= 0) list.splice(index, 1)
    }
    const start = () => {
      self.visit += 1
      self.isSettled = false
    }
    return {
      updateInitData({ introduction, skills, coreValues }: Edited) {
        const edited = { introduction: introduction ?? emptyIntroduction(), skills, coreValues }
        Object.assign(self, edited)
        self.initData = InitialData.create(edited)
        start()
      },
      /** Updates everything that was not edited here from the server's current profile. */
      followProfile(profile: Edited) {
        Object.assign(self, withEdits(profile, getSnapshot(self)))
        const { introduction, skills, coreValues } = profile
        self.initData = InitialData.create({
          introduction: introduction ?? emptyIntroduction(),
          skills,
          coreValues,
        })
      },
      changeLanguage(code: string) {
        self.lang = code as AppLanguageCode
      },
      changeExperience(description: string) {
        const { multiLanguageData } = self.introduction
        self.introduction.multiLanguageData = { ...multiLanguageData, [self.lang]: { description } }
      },
      updateSkills(skills: SkillRecord[], type: SkillType) {
        if (type === 'PERSONAL') self.skills = cast(skills)
        if (type === 'CORPORATE') self.coreValues = cast(skills)
      },
      removeSkill: (skill: SkillRecord) => remove(self.skills, skill),
      removeCoreValue: (skill: SkillRecord) => remove(self.coreValues, skill),
      settle() {
        self.isSettled = true
      },
      reset() {
        self.lang = appLanguage()
        self.introduction = cast(emptyIntroduction())
        self.skills.clear()
        self.coreValues.clear()
        self.initData = InitialData.create()
        start()
      },
    }
  })
  .actions((self) => ({
    /** Leaves the editor. Asks first if edits would be lost. */
    onBack(leave: () => void = goBack) {
      if (self.isSettled || !self.hasEdit) return leave()
      runAfterInteractions(keyboard.dismiss)
      const isStillHere = screenStaysInFront()
      showActionSheet({
        txMessage: 'profile.introduction.messageAlertDiscard',
        txLabelConfirm: 'general.yes',
        txLabelCancel: 'general.no',
        onConfirm: () => {
          // If a save has closed the editor, `leave` would close the page below. iOS keeps the question open.
          if (!isStillHere()) return
          self.settle()
          leave()
        },
      })
    },

    showLanguageOptions() {
      const input = focusedInput()
      input?.blur()
      showBottomSheet('languages', {
        props: {
          currentDefaultLanguage: 'en',
          currentLanguage: self.lang,
          defaultLanguageList: LANGUAGE_LIST_WITH_PRIORITY,
          ortherLanguageList: [],
          description: i18n.t('profile.introduction.languageDescription'),
          onChangeLang: self.changeLanguage,
        },
        options: { onClose: () => input?.focus() },
      })
    },

    onSubmitSave: flow(function* () {
      if (self.isSubmitting) return
      const { visit } = self
      const isOpen = () => self.visit === visit && !self.isSettled
      const page = pageInFront()
      const { userStore } = getRootStore(self)
      const userId = userStore.selfUserId ?? ''
      self.isSubmitting = true
      yield sleep(SAVE_DELAY_MS)
      const current: UserRecord | undefined = yield UserServices.getUserProfileById(userId)
      // The user may have discarded the edits or signed out while the profile was being read.
      const isWanted = isOpen() && userStore.selfUserId === userId
      let profile: UserRecord | undefined
      if (current && isWanted) {
        const { introduction, skills, coreValues } = withEdits(current, getSnapshot(self))
        profile = yield SkillServices.saveIntroduction({ introduction, skills: [...skills, ...coreValues] })
      }
      self.isSubmitting = false
      if (!isWanted || userStore.selfUserId !== userId) return
      if (!profile) return showSnackBar({ txMessage: 'general.somethingWentWrong' })

      MyEventEmitter.emit('selfProfileHasUpdate')
      userStore.updateProfile(profile)
      if (isOpen()) {
        self.isSettled = true
        // Also closes the skill picker if it covers the editor. Any other screen above stays open.
        page.uncover(['selectSkills'])
        if (page.isInFront()) hideActionSheet() // the edits are saved, so do not ask whether to discard them
        page.close()
      }
      showSnackBar({ txMessage: 'general.saveSuccessfull' })
    }),
  }))

export const createIntroductionStore = () => types.optional(IntroductionStore, {})
