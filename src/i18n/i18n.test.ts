import type { appStorage } from '@/foundation/storage/appStorage'
import type { dayjs } from '@/i18n/dayjs'
import { deviceLanguage } from '@/i18n/deviceLanguage'
import type { i18n } from '@/i18n/i18n'

const LANGUAGE_KEY = '@I18N/APP_LANG'

type Start = { i18n: typeof i18n; dayjs: typeof dayjs; appStorage: typeof appStorage }

/** Loads the i18n modules again, as after a restart of the app. */
function start(saved?: string, device = { os: 'android', localeId: 'vi_VN' }): Start {
  jest.resetModules()
  jest.doMock('@/platform/device', () => ({ device }))
  jest.doMock('@/foundation/config/buildConfig', () => ({ buildConfig: { receptionPhoneNumber: '1234' } }))
  const { appStorage } = require('@/foundation/storage/appStorage')
  appStorage.clearStorage()
  if (saved !== undefined) appStorage.saveString(LANGUAGE_KEY, saved)
  return { appStorage, ...require('@/i18n/i18n'), ...require('@/i18n/dayjs') }
}

test.each([
  ['ios', 'zh-Hans_CN', 'zh_cn'],
  ['ios', 'zh-Hant_TW', 'zh_tw'],
  ['ios', 'zh-Hant_HK', 'zh_cn'],
  ['ios', 'th_TH', 'th'],
  ['ios', 'th-TH', 'th'],
  ['ios', 'id_ID', 'id'],
  ['ios', 'vi-VN', 'en'],
  ['ios', 'fr_FR', 'en'],
  ['android', 'zh_TW', 'zh_tw'],
  ['android', 'zh-TW', 'zh_tw'],
  ['android', 'zh_CN', 'zh_cn'],
  ['android', 'vi_VN', 'vi'],
  ['android', 'vi-VN', 'vi'],
  ['android', 'th-TH', 'th'],
  ['android', 'de_DE', 'en'],
  ['android', undefined, 'en'],
  ['ios', undefined, 'en'],
  ['web', 'vi_VN', 'en'],
])('a device with %s in %s starts in %s', (os, locale, code) => {
  expect(deviceLanguage(os, locale)).toBe(code)
})

describe('start and change of language', () => {
  test('a saved language takes precedence over the device language, unless it is empty', () => {
    expect(start('th').i18n.language).toBe('th')
    expect(start('').i18n.language).toBe('vi')
  })

  test('an unknown saved language falls back to English', () => {
    expect(start('xx').i18n.t('general.languages', { context: 'vi' })).toBe('Vietnamese')
  })

  test('a changed language is saved and sets the dayjs locale, the start language is not saved', async () => {
    const { i18n, dayjs, appStorage } = start()
    expect(dayjs.locale()).toBe('vi')
    expect(appStorage.getString(LANGUAGE_KEY)).toBeUndefined()
    await i18n.changeLanguage('vi')
    expect(appStorage.getString(LANGUAGE_KEY)).toBe('vi')
    await i18n.changeLanguage('zh_tw')
    expect([i18n.language, appStorage.getString(LANGUAGE_KEY), dayjs.locale()]).toEqual([
      'zh_tw',
      'zh_tw',
      'zh-tw',
    ])
    expect(dayjs().calendar()).toMatch(/^今天/)
  })

  test('an invalid date is formatted as an empty text', () => {
    const { dayjs } = start('en')
    const words = [null, 'soon']
      .map(dayjs)
      .flatMap((time) => [time.fromNow(), time.format('H:mm'), time.calendar()])
    expect(words.join('')).toBe('')
  })

  test('an age is never in the future, even if the clock of the device is slow', () => {
    const { dayjs } = start('en')
    expect(dayjs().add(20, 'seconds').fromNow()).toBe('a few seconds ago')
  })
})

test.each([
  ['general.aboutTotalResult', { count: 0 }, 'About 0 result'],
  ['general.aboutTotalResult', { count: 2 }, 'About 2 results'],
  ['general.countDay', { count: 0 }, '0 days'],
  ['general.countDayWithYear', { count: 2, day: 5 }, '2 years and 5 days'],
  ['general.countDayWithYear', { count: 1, day: 0 }, '1 year and 0 days'],
  ['general.nextDays', { count: 2 }, 'Next 2 days'],
  ['orvex.post.translationFromTo', { context: 'th' }, 'Translate from Thai to'],
  ['orvex.post.viewWithCount', { count: 1500, total: '1k' }, '1k views'],
  ['general.permissions.camera.alert.confirm', {}, 'Open Settings'],
  ['work.wfhScreen.reasonType', { context: 'Sick' }, 'Sickness'],
  ['workingTool.lostForm.reasonTypes', { context: 'Other' }, 'Other'],
  [
    'notification.changeRoleGroupTo',
    { context: 'ADMIN', adminName: 'A', groupName: 'B' },
    'A changed your role in B group to Admin',
  ],
  [
    'notification.changeRoleGroupTo',
    { context: 'NEW', adminName: 'A', groupName: 'B' },
    'A changed your role in B',
  ],
  ['staffCard.statusCode', { context: '145', defaultValue: '' }, ''],
  [
    'work.taskType',
    { context: 'nobody knows', defaultValue: 'Name from the server' },
    'Name from the server',
  ],
  ['work.urgentDelivery ', {}, 'Urgent Delivery (Same-Day)'],
  [
    'profile.userWall.messageConnected',
    { displayName: '<b>"Lan" & {{x}} $t(general.yes)</b>' },
    'You connected to <b>"Lan" & {{x}} $t(general.yes)</b>.',
  ],
  ['there: is no. such key', {}, 'there: is no. such key'],
] as [string, Record<string, unknown>, string][])('%s with %j reads "%s"', (key, options, text) => {
  expect(start('en').i18n.t(key, options)).toBe(text)
})
