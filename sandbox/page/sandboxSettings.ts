import { LINK_BASE, MOBILE_APP_ID } from '../worlds'

/** The settings with which an edition is tried against the sandbox at `url`. */
export const sandboxSettings = (url: string) => ({
  MOBILE_APP_ID,
  API_HOST: url,
  PRIVACY_POLICY: `${url}/legal/privacy`,
  eas: { projectId: 'c3b0a1de-52f4-4e0b-9f63-7d1a84b2e905' },
  LEGACY_LINK_BASE: LINK_BASE,
  // Regional hosts are names such as hills.localhost.
  TRUSTED_HOST_SUFFIXES: ['.localhost'],
})
