import { moment } from '@quillon/time/moment'

import { getDeviceLanguageCode } from '@/device/locale'

import { catalogues } from './catalogues'
import { LanguageHelper } from './LanguageHelper'

jest.mock('@/device/locale')
const speak = (code?: string) => jest.mocked(getDeviceLanguageCode).mockReturnValue(code)

test.each([
  [undefined, 'en', 'en', 'Friday, 2 January'],
  ['hmn', 'hmn', 'hmn', 'Hnub Friday, 2 Ib Hlis'],
  ['am', 'am', 'am', 'ዓርብ፣ 2 ጃንዋሪ'],
  ['so', 'so', 'so', 'Jimce, 2 Jannaayo'],
  ['fil', 'fil', 'fi', 'Friday, 2 January'],
  ['nb', 'nb', 'nb', 'fredag, 2 januar'],
  ['zh', 'zh', 'zh', '星期五, 2 一月'],
  ['hy', 'hy', 'hy', 'ուրբաթ, 2 հունվարի'],
  ['hi', 'hi', 'hi', 'शुक्रवार, 2 जनवरी'],
])('a device in %s: servers hear %s, screens %s', async (device, full, app, date) => {
  speak(device)
  expect(LanguageHelper.getCurrentLanguageCodeFull()).toBe(full)
  expect(LanguageHelper.getCurrentLanguageCode()).toBe(app)
  await LanguageHelper.setupDateLocale()
  expect(moment('2026-01-02').format('dddd, D MMMM')).toBe(date)
})

test.each(Object.keys(catalogues))('dates in %s aren’t English', (language) => {
  speak(language)
  expect(LanguageHelper.getDateLocale()).not.toBe('en')
})

test('a count stands before its noun, in Japanese after it', () => {
  speak('en')
  expect(LanguageHelper.getFormattedCount('Riders', 3)).toBe('3 Riders')
  speak('ja')
  expect(LanguageHelper.getFormattedCount('Riders', 3)).toBe('Riders 3')
})
