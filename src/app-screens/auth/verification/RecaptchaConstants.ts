import { Constants } from '@/app-core/configuration/Constants'

/** The bot check as this edition is registered for it. */
export const RecaptchaConstants = {
  SITE_KEY: Constants.RECAPTCHA_SITE_KEY ?? '',
  BASE_URL: Constants.RECAPTCHA_BASE_URL ?? '',
  SCRIPT: Constants.RECAPTCHA_SCRIPT ?? '',
}
