/*
 * Checks the English catalogue against the platform's own values as it is compiled. Each `Record`
 * over a union asks for a text per member, so a value added to such a union is a type error until
 * `en.json` names it. `satisfies` checks without widening, so `english` keeps the exact keys of
 * the JSON, and these give the translator its type.
 */
import type { FarePassAllocationStatus } from '@quillon/api-client/vocabulary/farePass'
import type { NotificationDeliveryMethod } from '@quillon/api-client/vocabulary/notification'
import type { ReviewTag } from '@quillon/api-client/vocabulary/review'
import type { VerificationMethod } from '@quillon/api-client/vocabulary/user'
import type { AccessibilityFeature } from '@quillon/domain-logic/accessibility'
import type { ChargeStatus } from '@quillon/domain-logic/charge'
import type { RequestStatus } from '@quillon/domain-logic/request'
import type { RiderType } from '@quillon/domain-logic/rider'
import type { VehicleRentalFormFactor } from '@quillon/gtfs-client/vocabulary/vehicleRental'
import type { Language } from '@quillon/localization/languages'
import type { ReportsTransactionType } from '@quillon/rider-app-client/reports'

import texts from './en.json'

type Counted = { singular: string; plural: string }

/** The groups that screens index by a value of the platform: each value needs its text. */
type TextsByValue = {
  /**
   * Lists just the groups that must be complete. The catalogue may hold further keys, since
   * `satisfies` minds surplus ones only in an object literal.
   */
  enums: {
    riderType: Record<RiderType, string>
    riderTypePlural: Record<RiderType, string>
    brellportRiderDescription: Record<RiderType, string>
    accessibilityFeature: Record<AccessibilityFeature, string>
    accessibilityFeaturePlural: Record<AccessibilityFeature, string>
    alternateAccessibilityFeature: Record<AccessibilityFeature, string>
    alternateAccessibilityFeaturePlural: Record<AccessibilityFeature, string>
    /**
     * Takes in English itself, unlike the loaders in `catalogues`, which leave it out.
     */
    language: Record<Language, string>
    notificationDeliveryMethod: Record<NotificationDeliveryMethod, string>
    tagType: Record<ReviewTag, string>
    requestStatus: Record<RequestStatus, string>
    reportsTransactionType: Record<ReportsTransactionType, string>
    chargeStatus: Record<ChargeStatus, string>
    formFactorNames: Record<VehicleRentalFormFactor, Counted>
    vehicleSpaceName: Record<VehicleRentalFormFactor, Counted>
  }
  components: {
    farePass: { status: Record<FarePassAllocationStatus, string> }
    /**
     * Both states of the button need their text for each method.
     */
    resendCodeButton: Record<VerificationMethod, { active: string; inactive: string }>
  }
}

/** The catalogue that gives `st` its shape, and every text that another language lacks. */
export const english = texts satisfies TextsByValue
