import { observer } from 'mobx-react-lite'

import { RiderType } from '@quillon/domain-logic/rider'
import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { useRiderMe } from '@/app-screens/profile/queries/useRiderMe'
import { CountOptionsForm } from '@/design-system/counters/CountOptionsForm'
import { st } from '@/locales'

import { usePreferenceSaver } from './usePreferenceSaver'
import { getMostRiders, getPreferableTypes } from '../rules/tripPreferences'

/** How many usually travel. */
export const DefaultRiderOptionsScreen = observer(function DefaultRiderOptionsScreen() {
  const texts = st.screens.editDefaultRiderOptions
  const saved = useRiderMe().data?.defaultRiders ?? []
  const services = [...ServiceStore.servicesMap.values()]
  const { isBusy, save } = usePreferenceSaver(
    st.screens.defaultTripPreferences.riderPreferencesConfirmation(),
  )
  const hasDescriptions = AuthenticatorHelper.hasFeatureFlag(
    FeatureFlag.BrellportHardcodedRiderDescriptions,
  )
  return (
    <CountOptionsForm
      title={texts.title()}
      subHeader={texts.subHeader()}
      buttonText={st.components.editRiders.buttonTitle()}
      itemTypes={getPreferableTypes(
        services.flatMap(({ riderTypes }) => riderTypes),
        Object.values(RiderType),
        saved,
      )}
      items={saved}
      maxItems={getMostRiders(services)}
      getItemLabel={(type) => st.enums.riderType[type]?.() ?? type}
      getItemDescription={
        hasDescriptions ? (type) => st.enums.brellportRiderDescription[type]?.() : undefined
      }
      isUpdating={isBusy}
      onSubmit={(defaultRiders) => save({ defaultRiders })}
    />
  )
})
