import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** The product lines that an organisation can have enabled. */
export const ProductType = defineEnum(
  [
    'morvane',
    'kestrin',
    'analytics',
    'vantri',
    'admin',
    'orvia',
    'quenda',
    'eam',
    'ai',
    'fixedRoute',
  ],
  { Eligibility: 'orvia' },
)
export type ProductType = EnumValue<typeof ProductType>

/** The features named in the upgrade offer to an organisation. The values are the texts shown. */
export const DodeModalFeatures = defineEnum(
  [
    'Live Messages',
    'Manual Intervention Tools',
    'Orvia AI Scan',
    'Optimization Insights',
    'Workflows',
  ],
  {
    LiveMessages: 'Live Messages',
    ManualIntervention: 'Manual Intervention Tools',
    OrviaAIScan: 'Orvia AI Scan',
    OptimizationInsights: 'Optimization Insights',
  },
)
export type DodeModalFeatures = EnumValue<typeof DodeModalFeatures>
