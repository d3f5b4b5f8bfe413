import { moment } from '@quillon/time/moment'

import { getDeviceLanguageCode } from '@/device/locale'
import { LanguageHelper } from '@/locales/LanguageHelper'

import { getDayPattern } from './dayPattern'

jest.mock('@/device/locale')

test.each([
  ['en', 'Dec 3', 'December 3'],
  ['de', '3. Dez.', '3. Dezember'],
  ['es', '3 de dic.', '3 de diciembre'],
  ['zh', '12月3日', '12月3日'],
  ['ko', '12월 3일', '12월 3일'],
  ['vi', '3 Thg 12', '3 tháng 12'],
  ['hy', '3 դկտ', '3 դեկտեմբերի'],
  ['am', '3 ዲሴም', '3 ዲሴምበር'],
  ['hmn', 'Kaum Ob Hlis tim 3', 'Kaum Ob Hlis tim 3'],
])('a day in %s is %s or %s', async (language, short, long) => {
  jest.mocked(getDeviceLanguageCode).mockReturnValue(language)
  await LanguageHelper.setupDateLocale()
  const day = moment('2026-12-03')
  expect([day.format(getDayPattern()), day.format(getDayPattern('LL'))]).toEqual([short, long])
})
