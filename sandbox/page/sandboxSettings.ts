import { BOT_CHECK_KEY } from '../outside/botCheck'
import { SSO_DOMAIN } from '../outside/identityPage'
import { LINK_BASE, MOBILE_APP_ID } from '../worlds'

/** The settings with which an edition is tried against the sandbox at `url`. */
export const sandboxSettings = (url: string) => ({
  MOBILE_APP_ID,
  API_HOST: url,
  PRIVACY_POLICY: `${url}/legal/privacy`,
  eas: { projectId: 'c3b0a1de-52f4-4e0b-9f63-7d1a84b2e905' },
  LEGACY_LINK_BASE: LINK_BASE,
  WEB_HOST: 'https://app.ferrow.example',
  CARD_PROCESSOR_SCRIPT_HOST: `${url}/sandbox/card-processor`,
  CARD_PROCESSOR_SITE: url,
  WALLET_MERCHANT_ID: 'merchant.ferrow.example',
  // Regional hosts are names such as hills.localhost.
  TRUSTED_HOST_SUFFIXES: ['.localhost'],
  TAVRO_TERMS_OF_USE: 'https://example.org/app/terms',
  TAVRO_PRIVACY_POLICY: 'https://example.org/app/privacy',
  COMMENTS_FORM: 'https://example.org/app/comments',
  SSO_DOMAIN,
  SSO_PROVIDER_NAME: 'Ferrow ID',
  RECAPTCHA_SITE_KEY: BOT_CHECK_KEY,
  RECAPTCHA_SCRIPT: `${url}/sandbox/bot-check.js`,
  RECAPTCHA_BASE_URL: url,
  GUIDE_PICTURES: [1, 2, 1, 3, 4, 5].map((picture) => `${url}/sandbox/guide/${picture}`),
  MAP_STYLE_URL: `${url}/sandbox/style.json`,
})
