import { onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query'

import { RideOptionFare } from '@/app-screens/plan-trip/ride-option/RideOptionFare'
import { RideOptionLegs } from '@/app-screens/plan-trip/ride-option/RideOptionLegs'
import { ServiceStore } from '@/app-screens/plan-trip/stores/ServiceStore'
import { JourneyTimeline, TripAttributes } from '@/app-screens/trip-timeline'
import { CardPressableAction } from '@/design-system/timeline/CardPressableAction'
import { InfoCard } from '@/design-system/timeline/InfoCard'
import { SegmentDetailRow } from '@/design-system/timeline/SegmentDetailRow'
import { Tag } from '@/design-system/timeline/Tag'
import { showAlert } from '@/device/alert'

import { GalleryPage } from '../parts/GalleryPage'
import { Section } from '../parts/Section'
import { fares, offeredLegs, services, trips, vehicle } from '../parts/trips'

// There is no platform here: what it would answer is known already.
onlineManager.setOnline(false)
const answers = new QueryClient()
answers.setQueryData(['vehicles', 'vehicle'], vehicle)
answers.setQueryData(
  ['realtimeTripUpdates', { tripId: 'late', stopId: 'Market Hall' }],
  [{ delay: 180 }],
)
ServiceStore.servicesMap = services

const tell = (...about: string[]) => showAlert(about.join(' '))

export default function Trips() {
  return (
    <QueryClientProvider client={answers}>
      <GalleryPage title="Trips">
        {Object.entries(trips).map(([title, journey], index) => (
          <Section key={title} title={title}>
            <JourneyTimeline
              journey={journey}
              onDemandProps={index === 0 ? { onNoteActionPress: tell } : undefined}
            />
            {index === 0 && <TripAttributes journey={journey} onChangePress={tell} />}
          </Section>
        ))}
        <Section title="Offered trips">
          {fares.map(({ cost, discount }, index) => (
            <RideOptionFare
              key={index}
              showHorizontal
              fareTarget={{ fare: { cost, discount, total: cost - discount, currency: 'cad' } }}
            />
          ))}
          <RideOptionLegs legs={offeredLegs} />
        </Section>
        <Section title="Parts of a trip">
          {(['red', 'green', 'blue', 'yellow', 'coolGray', 'purple'] as const).map((color) => (
            <Tag key={color} color={color} icon="clock" label={color} />
          ))}
          <InfoCard icon="clock" title="Pickup between 9:40 — 9:55 AM" />
          <SegmentDetailRow icon="shuttle-van" message="" isLoading />
          <CardPressableAction
            text="Open"
            rightIcon="arrow-up-right"
            onPress={() => tell('Open')}
          />
        </Section>
      </GalleryPage>
    </QueryClientProvider>
  )
}
