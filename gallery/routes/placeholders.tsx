/*
 * Shows the shimmers that hold a place while content loads: a list, a further page of a list, a
 * bar and a whole form. The form version takes over the screen, so it is opened by a button and
 * replaces the page.
 */
import { useState } from 'react'

import { Button } from '@/design-system/buttons/Button'
import { ListItem } from '@/design-system/rows/ListItem'
import { CountOptionsShimmer } from '@/design-system/shimmer/CountOptionsShimmer'
import { LoadingShimmer } from '@/design-system/shimmer/LoadingShimmer'
import { ShimmerDirection } from '@/design-system/shimmer/shimmer.types'
import { ShimmerList } from '@/design-system/shimmer/ShimmerList'
import { ShimmerLoader } from '@/design-system/shimmer/ShimmerLoader'

import { GalleryPage } from '../parts/GalleryPage'
import { Section } from '../parts/Section'

export default function Placeholders() {
  // Starts false and is only ever set to true, so the form shimmer stays until this screen is
  // unmounted.
  const [isFormShown, setFormShown] = useState(false)
  if (isFormShown) {
    return <CountOptionsShimmer title="How many riders?" subHeader="Loading …" showIcons />
  }
  // ShimmerLoader is held in its loading state and has two real rows as children. Its own shimmer
  // is a single row running right to left, unlike the default list above.
  return (
    <GalleryPage title="Placeholders">
      <Section title="In place of a list">
        <ShimmerList />
      </Section>
      <Section title="The next page of a list">
        <ShimmerLoader
          loading
          shimmer={<ShimmerList count={1} direction={ShimmerDirection.RightToLeft} />}
        >
          <ListItem title="To the library" />
          <ListItem title="To work" />
        </ShimmerLoader>
      </Section>
      <Section title="A bar">
        <LoadingShimmer />
      </Section>
      <Section title="A whole form">
        <Button text="Show" variant="secondary" onPress={() => setFormShown(true)} />
      </Section>
    </GalleryPage>
  )
}
