import type {
  RequestAccessibilityFeature,
  RequestRiderType,
} from '@quillon/api-client/records/party'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { st } from '@/locales'

const usesAlternateNames = () =>
  AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RenameAccessibilityFeatures)

/** The names of accessibility needs, which some organisations know by others. */
export const AccessibilityFeatureHelper = {
  get singular() {
    const { accessibilityFeature, alternateAccessibilityFeature } = st.enums
    return usesAlternateNames() ? alternateAccessibilityFeature : accessibilityFeature
  },

  get plural() {
    const { accessibilityFeaturePlural, alternateAccessibilityFeaturePlural } = st.enums
    return usesAlternateNames() ? alternateAccessibilityFeaturePlural : accessibilityFeaturePlural
  },
}

/** The platform may know types that the app has no name for. */
type Names<Type extends string> = Readonly<Partial<Record<Type, () => string>>>

const nameOf = <Type extends string>(names: Names<Type>, type: Type): string =>
  names[type]?.() ?? type

export const riderTypeToString = ({ type, count }: RequestRiderType) =>
  nameOf(count > 1 ? st.enums.riderTypePlural : st.enums.riderType, type)

export const accessibilityTypeToString = ({ type, count }: RequestAccessibilityFeature) =>
  nameOf(count > 1 ? AccessibilityFeatureHelper.plural : AccessibilityFeatureHelper.singular, type)
