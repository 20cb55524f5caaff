import { recolourSvg } from './recolourSvg'
import { serverName } from './serverName'
import { createTabBarConfig, type MenuItem } from './tabBarConfig'

const menuOf = (...keys: (string | null)[]): MenuItem[] =>
  keys.map((key) => ({ key, nameDefault: null, iconUrl: null, translations: [] }))

test.each([
  ['no menu', [], ['home', 'document'], ['orvex'], 'work supportCenter supportContact workingTools expense'],
  ['home last', ['forms', 'contacts', 'expenses', 'home'], ['home', 'work'], ['supportContact'], 'expense'],
  ['no home', ['forms', 'contacts', 'expenses'], ['work', 'supportContact'], ['expense'], ''],
  ['two tabs', ['documents', 'home'], ['home', 'document'], [], ''],
  ['unknown keys', ['canteen', null, 'constructor', 'forms'], ['work'], [], ''],
  ['a tab twice', ['home', 'forms', 'forms', 'home', 'contacts'], ['home', 'work'], ['supportContact'], ''],
  [
    'nothing but agents',
    ['agents'],
    ['home', 'document'],
    ['orvex'],
    'work supportCenter supportContact workingTools expense',
  ],
])('the tab bar for a menu with %s', (_kind, keys, left, right, more) => {
  const config = createTabBarConfig(menuOf(...keys))
  const routes = (tabs: { route: string }[]) => tabs.map(({ route }) => route)
  expect(routes(config.LEFT_TAB_BAR)).toEqual(left)
  expect(routes(config.RIGHT_TAB_BAR)).toEqual(right)
  expect(routes(config.MORE_TAB_BAR).join(' ')).toBe(more)
  expect(config.agentsItem?.key).toBe(keys.includes('agents') ? 'agents' : undefined)
})

test.each([
  [{ nameDefault: 'Work', translations: [{ language: 'ZH_CN', name: '工作' }] }, '工作'],
  [{ nameDefault: 'Work', translations: [{ language: 'zh_cn', name: '' }] }, 'Work'],
  [{ nameDefault: 'Work', translations: [{ language: null, name: 'x' }] }, 'Work'],
  [{ nameDefault: '' }, undefined],
])('the name of %j in Chinese is %s', (item, name) => {
  expect(serverName(item, 'zh_cn')).toBe(name)
})

test('recolourSvg replaces plain colours but keeps gradients and none', () => {
  const icon =
    '<svg fill="none" STROKE="#12aB"><path fill="url(#g)" stroke="currentColor"/><g fill="None"/></svg>'
  expect(recolourSvg(icon, '#f00')).toBe(
    '<svg fill="none" STROKE="#f00"><path fill="url(#g)" stroke="#f00"/><g fill="None"/></svg>',
  )
})
