/*
 * Shows the subscreen header with its default button, with a close button and without dismissal,
 * then a back button on a coloured ground. Long titles are used on purpose, both for the page and
 * for the third header, to show how the text wraps or is cut.
 */
import { StyleSheet, View } from 'react-native'

import { BackButton } from '@/design-system/headers/BackButton'
import { NavigationSubscreenHeader } from '@/design-system/headers/NavigationSubscreenHeader'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { GalleryPage } from '../parts/GalleryPage'
import { Section } from '../parts/Section'

export default function Headers() {
  return (
    <GalleryPage title="Headers, of which this one is long enough for two lines">
      <Section title="Of a screen">
        <NavigationSubscreenHeader title="Where to?" />
        <NavigationSubscreenHeader title="When do you want to leave?" showCloseButton />
        <NavigationSubscreenHeader
          title="A title that is longer than the row that it has to fit into"
          isDismissable={false}
        />
      </Section>
      <Section title="Over a map">
        <View style={styles.map}>
          <BackButton />
        </View>
      </Section>
      <View style={styles.room} />
    </GalleryPage>
  )
}

/**
 * The room style adds 800 units of empty height after the last section, which gives the page
 * something to scroll.
 */
const styles = StyleSheet.create({
  map: { backgroundColor: ThemeColors.accentGreenLowContrast },
  room: { height: 800 },
})
