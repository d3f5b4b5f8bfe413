import { ProductType } from '@quillon/api-client/vocabulary/product'

import { OrviaFeature } from './vocabulary/feature'

export const DEFAULT_ORVIA_PRODUCT = ProductType.Eligibility

export const OrviaProductFeatureMap = {
  [ProductType.Eligibility]: [
    OrviaFeature.ActivityFeed,
    OrviaFeature.ActivityLog,
    OrviaFeature.Appointments,
    OrviaFeature.Forms,
    OrviaFeature.Groups,
    OrviaFeature.Letters,
    OrviaFeature.Timer,
  ],
  [ProductType.Quenda]: [
    OrviaFeature.ActivityFeed,
    OrviaFeature.ActivityLog,
    OrviaFeature.Forms,
    OrviaFeature.Letters,
    OrviaFeature.ObjectLinks,
  ],
} satisfies Partial<Record<ProductType, OrviaFeature[]>>
