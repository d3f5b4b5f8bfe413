import { dismissTo } from '@/app-core/routing/navigation'
import { BackButton } from '@/design-system/headers/BackButton'

/** Leads home, from wherever the trip was opened. */
export const HeaderBackButton = () => (
  <BackButton
    onPress={() => dismissTo('Home')}
    containerStyles={{ width: 44, marginTop: 0, paddingLeft: 0, paddingBottom: 0 }}
  />
)
