import { loadPhones } from '@/design-system/phone/loadPhones'
import { LocalizationPhoneHelper } from '@/design-system/phone/LocalizationPhoneHelper'
import { LanguageHelper } from '@/locales/LanguageHelper'

/** What a phone number there begins with; without a known country, where the language is at home. */
export async function getFirstPhoneNumber(country: string | null | undefined): Promise<string> {
  const { callingCodeOf } = await loadPhones()
  return (
    (country && callingCodeOf(country)) ||
    LocalizationPhoneHelper.getCallingCode(LanguageHelper.getCurrentLanguageCode())
  )
}
