/*
 * Shows a place's texts, two buttons that plan a trip, and the rows below them. Both buttons hand
 * over the same place and differ only in the end of the trip that it becomes. Picture and further
 * rows come from the screen that uses this view.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { SearchLocationType } from '@/app-core/routing/tripVocabulary'
import { Button } from '@/design-system/buttons/Button'
import { useButtonRow } from '@/design-system/buttons/useButtonRow'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { ListItem } from '@/design-system/rows/ListItem'
import { Heading } from '@/design-system/text/Heading'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

import { planTripWith, type EndPlace } from './planTripWith'

type Props = {
  /**
   * Only for the heading. A trip gets the name within `place`, so the two may differ: a stop
   * without a name can show its address here while `place.name` stays undefined.
   */
  name?: string
  description?: string | null
  /** What a trip that starts or ends here is told. */
  place: EndPlace
  picture?: ReactNode
  /**
   * Absent counts as false. Either way the row is left out, so the rider is never told that
   * boarding isn't possible.
   */
  isWheelchairBoardingSupported?: boolean
  /** More rows. */
  children?: ReactNode
}

/** What the rider learns of a place on the map, and how to go from or to it. */
export function PointOfInterestView({
  name,
  description,
  place,
  picture,
  isWheelchairBoardingSupported = false,
  children,
}: Props) {
  const { row, share } = useButtonRow()
  return (
    <View>
      {name ? <Heading variant="headingXSmall">{name}</Heading> : null}
      {description ? (
        <Text variant="bodyMedium" mt4>
          {description}
        </Text>
      ) : null}
      <View style={styles.actions}>
        <View style={row}>
          <Button
            text={st.screens.stop.setAsDropoff()}
            size="medium"
            onPress={() => planTripWith(SearchLocationType.Destination, place)}
            style={share}
          />
          <Button
            text={st.screens.stop.setAsPickup()}
            variant="secondary"
            size="medium"
            onPress={() => planTripWith(SearchLocationType.Origin, place)}
            style={share}
          />
        </View>
        {picture}
        {isWheelchairBoardingSupported && (
          <ListItem
            title={st.screens.stop.allowsWheelchairBoarding()}
            leftSlot={
              <GlyphIconWrapper icon="wheelchair" size={20} color={ThemeColors.contentPrimary} />
            }
            style={styles.row}
          />
        )}
        {children}
      </View>
    </View>
  )
}

/**
 * The gap falls only between children that are there, so a missing picture or wheelchair row
 * leaves no double space.
 */
const styles = StyleSheet.create({
  actions: { gap: 16, marginTop: 16 },
  row: { borderRadius: 12, backgroundColor: ThemeColors.backgroundPrimary },
})
