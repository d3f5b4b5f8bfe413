import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { Button } from '@/design-system/buttons/Button'
import { ListItem } from '@/design-system/rows/ListItem'
import { SegmentControl } from '@/design-system/selection/SegmentControl'
import { LoadedContent } from '@/design-system/states/LoadedContent'
import { RetryButton } from '@/design-system/states/RetryButton'

import { GalleryPage } from '../parts/GalleryPage'
import { Section } from '../parts/Section'

const states = {
  Loading: { data: undefined, error: null },
  Failed: { data: undefined, error: new Error('The server did not answer') },
  Empty: { data: [], error: null },
  Filled: { data: ['To the library', 'To work', 'Home'], error: null },
}
const segments = Object.keys(states).map((key) => ({ key, label: key }))

export default function States() {
  const [index, setIndex] = useState(0)
  const [isFetching, setFetching] = useState(false)
  const refetch = () => {
    setFetching(true)
    setTimeout(() => setFetching(false), 1500)
  }
  const state = Object.values(states)[index] ?? states.Loading
  return (
    <GalleryPage title="States of a screen">
      <SegmentControl
        segments={segments}
        currentIndex={index}
        onChange={setIndex}
        style={styles.segments}
      />
      <View style={styles.content}>
        <LoadedContent<string[]>
          query={{ ...state, refetch, isFetching }}
          empty={{
            icon: 'ticket',
            title: 'No trips yet',
            text: 'Trips that you book appear here.',
            action: <Button text="Plan a trip" onPress={() => setIndex(3)} />,
          }}
        >
          {(trips) => trips.map((trip) => <ListItem key={trip} title={trip} />)}
        </LoadedContent>
      </View>
      <Section title="Before the sign-in">
        <RetryButton isLoading={isFetching} onRetryPress={refetch} />
      </Section>
    </GalleryPage>
  )
}

const styles = StyleSheet.create({ segments: { margin: 16 }, content: { flexGrow: 1 } })
