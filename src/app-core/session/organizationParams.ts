import { Constants } from '../configuration/Constants'

const { MOBILE_APP_ID, SHOW_ALL_ORGANIZATIONS } = Constants

/** Which organisations this edition lists. */
export const organizationParams =
  MOBILE_APP_ID && SHOW_ALL_ORGANIZATIONS === false
    ? { isVisibleToRiderApp: true, mobileAppId: MOBILE_APP_ID }
    : { isVisibleToRiderApp: true }
