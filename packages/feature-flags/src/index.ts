export { FeatureFlag } from './FeatureFlag'
export {
  featureEntitlementExclusions,
  getPublicFeatureFlags,
  isRestrictedFeatureFlag,
  PUBLIC_FEATURE_FLAGS,
  toBeRemovedSoonFeatureFlags,
} from './groups'
