import { SkillHelper } from './SkillHelper'

const skill = (names: Record<string, string>) => ({
  skillId: 's1',
  type: 'PERSONAL' as const,
  multiLanguageData: Object.fromEntries(
    Object.entries(names).map(([code, displayName]) => [code, { displayName }]),
  ),
})

test.each([
  ['a missing name', { en: 'Cooking', vi: 'Nấu ăn' }, { vi: 'Nấu ăn', zh_cn: 'Cooking', th: 'Cooking' }],
  ['an empty name', { en: 'Cooking', zhCn: '', zhTw: '烹飪' }, { zh_cn: 'Cooking', zh_tw: '烹飪' }],
  ['a missing English name', { vi: 'Nấu ăn' }, { en: 'Nấu ăn', th: 'Nấu ăn' }],
])('%s of a skill is replaced by another one', (_, names, expected) => {
  expect(SkillHelper.formatSkill(skill(names)).skillName).toMatchObject(expected)
})
