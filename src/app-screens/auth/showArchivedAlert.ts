import type { LinkedOrganization } from '@quillon/api-client/records/mobileApp'

import { showAlert } from '@/device/alert'
import { st } from '@/locales'

/** Tells a rider whose account was closed who can open it again. */
export function showArchivedAlert({ name: orgName, phoneNumber: agencyPhone }: LinkedOrganization) {
  const { authentication, common } = st
  showAlert(
    authentication.archivedAccountAlertTitle(),
    agencyPhone
      ? authentication.archivedAccountAlertContentWithPhone({ orgName, agencyPhone })
      : authentication.archivedAccountAlertContentWithoutPhone({ orgName }),
    [{ text: common.alertOk() }],
  )
}
