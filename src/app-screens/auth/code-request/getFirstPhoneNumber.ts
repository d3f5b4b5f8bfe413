import { LocalizationPhoneHelper } from '@/design-system/phone/LocalizationPhoneHelper'
import { LanguageHelper } from '@/locales/LanguageHelper'

/** Loaded early by the screen before, so that the number can be typed at once. */
export const loadPhoneNumbers = () => import('@/design-system/phone/phoneNumbers')

/** What a phone number there begins with, or, in a country that isn't known, where its language is at home. */
export async function getFirstPhoneNumber(country: string | null | undefined): Promise<string> {
  const { callingCodeOf } = await loadPhoneNumbers()
  return (
    (country && callingCodeOf(country)) ||
    LocalizationPhoneHelper.getCallingCode(LanguageHelper.getCurrentLanguageCode())
  )
}
