import { observer } from 'mobx-react-lite'

import { AccessibilityFeature } from '@quillon/domain-logic/accessibility'

import { AccessibilityFeatureIcons } from '@/app-screens/plan-trip/rules/partyIcons'
import { accessibilityTypeToString } from '@/app-screens/plan-trip/rules/partyNames'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { useRiderMe } from '@/app-screens/profile/queries/useRiderMe'
import { CountOptionsForm } from '@/design-system/counters/CountOptionsForm'
import { st } from '@/locales'

import { usePreferenceSaver } from './usePreferenceSaver'
import { getPreferableTypes } from '../rules/tripPreferences'

const maxFeatures = 99

/** What a rider usually needs on board. */
export const DefaultAccessibilityOptionsScreen = observer(
  function DefaultAccessibilityOptionsScreen() {
    const texts = st.screens.defaultTripPreferences
    const saved = useRiderMe().data?.defaultAccessibilityFeatures ?? []
    const services = [...ServiceStore.servicesMap.values()]
    const { isBusy, save } = usePreferenceSaver(texts.accessibilityPreferencesConfirmation())
    return (
      <CountOptionsForm
        title={texts.accessibilityFeatures()}
        subHeader={st.screens.editDefaultAccessibilityOptions.subHeader()}
        buttonText={st.components.editAccessibility.buttonTitle()}
        itemTypes={getPreferableTypes(
          services.flatMap(({ accessibilityFeatures }) =>
            accessibilityFeatures.map(({ type }) => type),
          ),
          Object.values(AccessibilityFeature),
          saved,
        )}
        items={saved}
        maxItems={maxFeatures}
        getItemLabel={(type) => accessibilityTypeToString({ type, count: 1 })}
        getItemIcon={(type) => AccessibilityFeatureIcons[type]}
        isUpdating={isBusy}
        onSubmit={(defaultAccessibilityFeatures) => save({ defaultAccessibilityFeatures })}
      />
    )
  },
)
