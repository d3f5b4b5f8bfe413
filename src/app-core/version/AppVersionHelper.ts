import { Linking } from 'react-native'
import isLower from 'semver/functions/lt'

import { ClientType } from '@quillon/api-client/vocabulary/user'
import { settleWithin } from '@quillon/time/settleWithin'

import { showAlert } from '@/device/alert'
import { AlertButtonStyle } from '@/device/alert/types'
import { OsType, platformKind } from '@/device/platform-kind'
import { st } from '@/locales'

import { ApiClientBuilder } from '../clients/ApiClientBuilder'
import { Constants } from '../configuration/Constants'
import { Logger } from '../logging/Logger'

const { APP_ID, APP_NAME, APP_VERSION, STORE_HOST, STORE_LOOKUP_ADDRESS } = Constants

/** Riders wait for the check before they can sign in. */
const storeLookupMilliseconds = 5000

/** Asks riders to update an app that is older than the platform still works with. */
export const AppVersionHelper = {
  alertShowing: false,

  async isAppOutdated(): Promise<boolean> {
    const { minVersion } =
      (await ApiClientBuilder.build().supportedClients.get(ClientType.Rider)) ?? {}
    if (!minVersion) return false
    try {
      return isLower(APP_VERSION, minVersion)
    } catch (error) {
      // A slip in the platform's setting must keep nobody from signing in.
      Logger.error('Failed to compare versions', { error, extra: { minVersion } })
      return false
    }
  },

  /** Fails when the platform doesn't tell its oldest version. */
  async checkIsAppOutdated(): Promise<void> {
    if (!(await AppVersionHelper.isAppOutdated())) return
    const url = await AppVersionHelper.getAppStoreUrl()
    const canOpen = await AppVersionHelper.canOpenAppUrl(url)
    if (AppVersionHelper.alertShowing) return
    AppVersionHelper.alertShowing = true

    const texts = st.appVersion
    const message = canOpen ? texts.alertMessage : texts.alertMessageAlternative
    showAlert(
      texts.alertTitle(),
      message({ appName: APP_NAME }),
      [
        {
          text: canOpen ? texts.update() : st.common.alertOk(),
          style: AlertButtonStyle.Default,
          onPress: () => void AppVersionHelper.openAppStoreUrl(url, canOpen),
        },
      ],
      { cancelable: false },
    )
  },

  /** The app's own page in the store; null where there is none. */
  async getAppStoreUrl(): Promise<string | null> {
    if (!APP_ID) return null
    if (platformKind === OsType.iOS) return AppVersionHelper.getAppleAppStoreUrlFromBundle()
    return STORE_HOST ? `${STORE_HOST}/store/apps/details?id=${encodeURIComponent(APP_ID)}` : null
  },

  /** Without an answer the rider is told all the same, only without the way to the store. */
  getAppleAppStoreUrlFromBundle: (): Promise<string | null> =>
    settleWithin(storeLookupMilliseconds, lookUpStorePage, null),

  canOpenAppUrl: async (url: string | null): Promise<boolean> =>
    url !== null && Linking.canOpenURL(url).catch(() => false),

  async openAppStoreUrl(url: string | null, canOpen: boolean): Promise<void> {
    AppVersionHelper.alertShowing = false
    try {
      if (url && canOpen) await Linking.openURL(url)
    } catch (error) {
      Logger.warn('Failed to open the store', { error })
    }
  },
}

async function lookUpStorePage(): Promise<string | null> {
  if (!STORE_LOOKUP_ADDRESS) return null
  const answer = await fetch(`${STORE_LOOKUP_ADDRESS}?bundleId=${encodeURIComponent(APP_ID)}`)
  const { resultCount, results } = await answer.json()
  return resultCount > 0 ? results[0].trackViewUrl : null
}
