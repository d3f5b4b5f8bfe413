import { useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'

import type { TimelineJourney } from '@/app-screens/booked-trips/rules/TimelineJourney'
import { PageIndicators } from '@/design-system/pages/PageIndicators'
import { Pager } from '@/design-system/pages/Pager'
import { insetFocusRing } from '@/design-system/theme/fixedStyles'

import { LegPageCoordinator } from './LegPageCoordinator'

type Props = {
  journey: TimelineJourney
  destination: string
  currentPage: number
  onPageChange: (page: number) => void
}

/** A page for each leg of a trip, as high as the one in sight. */
export function LegPager({ journey, destination, currentPage, onPageChange }: Props) {
  const { legs } = journey
  const [heights, setHeights] = useState<Readonly<Record<number, number>>>({})
  return (
    <View style={styles.pages}>
      {legs.length > 1 && <PageIndicators pageCount={legs.length} currentPage={currentPage} />}
      <Pager
        pageCount={legs.length}
        startPage={currentPage}
        onPageChange={onPageChange}
        // So that arrow keys turn the pages.
        tabIndex={legs.length > 1 ? 0 : undefined}
        style={[insetFocusRing as ViewStyle, { height: heights[currentPage] }]}
        contentContainerStyle={styles.row}
      >
        {(index, width) => (
          <View
            key={index}
            onLayout={({ nativeEvent: { layout } }) =>
              setHeights((known) =>
                known[index] === layout.height ? known : { ...known, [index]: layout.height },
              )
            }
            style={[styles.page, { width }]}
          >
            <LegPageCoordinator
              leg={legs[index]!}
              nextLeg={legs[index + 1]}
              destination={destination}
              isLegFocused={index === currentPage}
            />
          </View>
        )}
      </Pager>
    </View>
  )
}

const styles = StyleSheet.create({
  pages: { gap: 8 },
  row: { alignItems: 'flex-start' },
  // Room for the focus ring above, and for the shadow of a number plate below.
  page: { paddingHorizontal: 16, paddingVertical: 4 },
})
