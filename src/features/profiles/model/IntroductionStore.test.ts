import { getSnapshot } from 'mobx-state-tree'
import { createRootStore, QueryClient } from 'mst-query'
import { goBack } from '@/foundation/navigation/navigationService'
import { withLocalBackend } from '@/foundation/testing/localBackend'
import { i18n } from '@/i18n/i18n'
import { hideActionSheet, showActionSheet, showSnackBar } from '@/overlays/hosts/calls'
import type { ServerProfile } from '../api/serverRecords'
import { SkillServices } from '../services/SkillServices'
import { UserHelper } from '../services/UserHelper'
import { UserServices } from '../services/UserServices'
import { createIntroductionStore } from './IntroductionStore'
import type { SkillRecord, UserRecord } from './UserModel'
import { createUserStore } from './UserStore'

jest.mock('@/platform/crash', () => ({
  crashReporter: { recordError: jest.fn(), log: jest.fn(), setUserId: jest.fn(), setAttributes: jest.fn() },
}))
jest.mock('@/platform/analytics', () => ({ analytics: { setUserId: jest.fn(), setUserProperty: jest.fn() } }))
jest.mock('@/overlays/crop/cropPicture', () => ({ cropPicture: jest.fn() }))
jest.mock('@/platform/keyboard', () => ({ keyboard: { dismiss: jest.fn() } }))
jest.mock('@/overlays/hosts/calls', () => ({
  showSnackBar: jest.fn(),
  showActionSheet: jest.fn(),
  hideActionSheet: jest.fn(),
}))
jest.mock('@/overlays/hosts/focusedInput', () => ({ focusedInput: jest.fn() }))
const mockEditor = {
  uncover: jest.fn(),
  close: jest.fn(),
  isInFront: () => !mockEditor.close.mock.calls.length,
}
jest.mock('@/foundation/navigation/navigationService', () => ({
  goBack: jest.fn(),
  navigate: jest.fn(),
  screenStaysInFront: () => mockEditor.isInFront,
}))
jest.mock('@/foundation/navigation/pageOf', () => ({ pageInFront: () => mockEditor }))

const backend = withLocalBackend()
const RootStore = createRootStore({
  userStore: createUserStore(),
  introductionStore: createIntroductionStore(),
})

const skill = (id: string): SkillRecord => ({ id, type: 'PERSONAL', skillName: { en: id } })
const stored = {
  introduction: {
    multiLanguageData: { en: { description: '<p>Tom &amp; I</p>\n\n  run' } },
    defaultLang: 'en',
  },
  skills: [skill('a'), skill('b')],
  coreValues: [],
}

async function open() {
  const userId = await backend.signIn('linh.nguyen')
  const { userStore, introductionStore: store } = new QueryClient({ RootStore }).init().rootStore
  userStore.updateProfile((await UserServices.getUserProfileById(userId))!)
  store.updateInitData(stored)
  return { userStore, store }
}
type Store = Awaited<ReturnType<typeof open>>['store']

const answerYes = () =>
  (jest.mocked(showActionSheet).mock.calls[0][0] as { onConfirm: () => void }).onConfirm()

beforeEach(async () => {
  jest.clearAllMocks()
  await i18n.changeLanguage('en')
})

test.each<[string, boolean, (store: Store) => void]>([
  ['a text with markup that nobody touched', false, () => {}],
  [
    'an empty line between paragraphs',
    true,
    (store) => store.changeExperience(store.description.replace('\n\n', '\n\n\n')),
  ],
  ['text in angle brackets', true, (store) => store.changeExperience(`${store.description}<me@home.org>`)],
  [
    'a word that came and went',
    false,
    (store) => {
      store.changeExperience(`${store.description} x`)
      store.changeExperience(store.description.slice(0, -2))
    },
  ],
  ['another word', true, (store) => store.changeExperience('Tom')],
  [
    'a text in another language',
    true,
    (store) => {
      store.changeLanguage('vi')
      store.changeExperience('Chào')
      store.changeLanguage('en')
    },
  ],
  [
    'the same skills in another order',
    true,
    (store) => store.updateSkills([skill('b'), skill('a')], 'PERSONAL'),
  ],
  [
    'a skill that came and went',
    false,
    (store) => {
      store.updateSkills([...stored.skills, skill('c')], 'PERSONAL')
      store.removeSkill(skill('c'))
    },
  ],
])('%s counts as an edit: %s', async (_, isEdit, change) => {
  const { store } = await open()
  change(store)
  expect(store.hasEdit).toBe(isEdit)
})

test('a refreshed profile updates the editor except for the parts edited here', async () => {
  const { store } = await open()
  store.changeExperience('Mine')
  store.removeSkill(skill('a'))
  store.followProfile({
    introduction: { multiLanguageData: { en: { description: 'Theirs' }, vi: { description: 'Chào' } } },
    skills: [...stored.skills, skill('c')],
    coreValues: [skill('d')],
  })
  expect([store.description, store.introduction.multiLanguageData.vi?.description]).toEqual(['Mine', 'Chào'])
  expect([store.skills, store.coreValues].map((list) => list.map(({ id }) => id))).toEqual([['b'], ['d']])
})

test('a save changes only what was edited here, and needs the current profile', async () => {
  const { store, userStore } = await open()
  const theirs = { multiLanguageData: { en: { description: 'Theirs' }, vi: { description: 'Chào' } } }
  await SkillServices.saveIntroduction({ introduction: theirs, skills: [] })
  store.changeExperience('Mine')
  const read = { path: '/users/v1/profile/get-by-id', times: 1 }
  await backend.fail({ ...read, kind: 500 })
  await store.onSubmitSave()
  expect(showSnackBar).toHaveBeenCalledWith({ txMessage: 'general.somethingWentWrong' })
  expect(await backend.requests('/users/v2/skills/saveIntroductionAndSkills')).toHaveLength(1)
  expect([store.description, store.isSubmitting]).toEqual(['Mine', false])

  await store.onSubmitSave()
  const { introduction, skills } = getSnapshot(userStore.profile!) as UserRecord
  expect([introduction?.multiLanguageData.en, introduction?.multiLanguageData.vi]).toEqual([
    { description: 'Mine' },
    { description: 'Chào' },
  ])
  expect(skills).toEqual([])
})

test('a first introduction can be saved by a user whose profile has none', async () => {
  const { store, userStore } = await open()
  store.updateInitData({ skills: [], coreValues: [] })
  store.changeExperience('My first words')
  const { userId, domain } = userStore.profile!
  const read = jest.spyOn(UserServices, 'getUserProfileById')
  read.mockResolvedValueOnce(UserHelper.formatUserProfile({ userId, domain } as ServerProfile))
  await store.onSubmitSave()
  expect(userStore.profile?.introduction?.multiLanguageData.en?.description).toBe('My first words')
})

test('a failed save keeps the edits, and leaving asks before it discards them', async () => {
  const { store } = await open()
  store.changeExperience('New')
  await backend.fail({ path: '/users/v2/skills/saveIntroductionAndSkills', kind: 500, times: 1 })
  await store.onSubmitSave()
  expect(showSnackBar).toHaveBeenCalledWith({ txMessage: 'general.somethingWentWrong' })
  expect([store.description, store.hasEdit, store.isSubmitting]).toEqual(['New', true, false])

  store.onBack()
  expect(goBack).not.toHaveBeenCalled()
  answerYes()
  expect(goBack).toHaveBeenCalledTimes(1)
})

test('a save closes the question whether to discard the edits, and a late "Yes" closes no other page', async () => {
  const { store } = await open()
  store.changeExperience('New')
  const save = store.onSubmitSave()
  store.onBack()
  await save
  expect(hideActionSheet).toHaveBeenCalledTimes(1)
  answerYes()
  expect(goBack).not.toHaveBeenCalled()
})

test('a save updates the profile and closes its own editor once, but not one that was opened later', async () => {
  const { store, userStore } = await open()
  store.changeExperience('New')
  await Promise.all([store.onSubmitSave(), store.onSubmitSave()])
  expect(userStore.profile?.introduction?.multiLanguageData.en?.description).toBe('New')
  expect(await backend.requests('/users/v2/skills/saveIntroductionAndSkills')).toHaveLength(1)
  expect(mockEditor.close).toHaveBeenCalledTimes(1)

  store.updateInitData(stored)
  store.changeExperience('Newer')
  const { saveIntroduction } = SkillServices
  jest.spyOn(SkillServices, 'saveIntroduction').mockImplementationOnce((edits) => {
    store.reset()
    store.updateInitData(stored)
    return saveIntroduction(edits)
  })
  await store.onSubmitSave()
  expect(userStore.profile?.introduction?.multiLanguageData.en?.description).toBe('Newer')
  expect(mockEditor.close).toHaveBeenCalledTimes(1)
})

test('edits that are discarded before they are sent are not saved', async () => {
  const { store } = await open()
  store.changeExperience('New')
  const save = store.onSubmitSave()
  store.settle()
  store.reset()
  await save
  expect(await backend.requests('/users/v2/skills/saveIntroductionAndSkills')).toHaveLength(0)
  expect([store.isSubmitting, jest.mocked(showSnackBar).mock.calls]).toEqual([false, []])
})
