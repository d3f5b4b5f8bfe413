import { StyleSheet, View } from 'react-native'

import { CheckBox } from '@/design-system/selection/CheckBox'
import { SegmentControl } from '@/design-system/selection/SegmentControl'
import { TagButton, TagRadioButton } from '@/design-system/selection/TagButton'

import { GalleryPage } from '../parts/GalleryPage'
import { Owner } from '../parts/Owner'
import { Section } from '../parts/Section'

const times = [
  { key: 'leave', label: 'Leave at' },
  { key: 'arrive', label: 'Arrive by' },
]
const lists = [
  { key: 'upcoming', label: 'Upcoming' },
  { key: 'past', label: 'Past trips' },
  { key: 'recurring', label: 'Recurring trips of the whole family' },
]

const reasons = { late: 'Late Driver', plans: 'Plans Changed', other: 'Other' }

export default function Choices() {
  return (
    <GalleryPage title="Choices">
      <Section title="Segments">
        {[times, lists].map((segments) => (
          <Owner key={segments.length} start={1}>
            {(index, setIndex) => (
              <SegmentControl segments={segments} currentIndex={index} onChange={setIndex} />
            )}
          </Owner>
        ))}
      </Section>
      <Section title="Tags">
        <Owner start="late">
          {(reason, setReason) => (
            <View role="radiogroup" aria-label="Reason" style={styles.tags}>
              {Object.entries(reasons).map(([name, text]) => (
                <TagRadioButton
                  key={name}
                  {...{ name, text }}
                  active={name === reason}
                  onValueChange={setReason}
                />
              ))}
            </View>
          )}
        </Owner>
        <TagButton active={false} icon="wheelchair" text="Wheelchair" />
      </Section>
      <Section title="Check boxes">
        {['Send me news about my trips', 'Send me news about the service'].map((label) => (
          <Owner key={label} start={false}>
            {(isTicked, setTicked) => (
              <CheckBox selected={isTicked} onPressed={() => setTicked(!isTicked)} label={label} />
            )}
          </Owner>
        ))}
        <CheckBox selected isDisabled label="Always on" />
      </Section>
    </GalleryPage>
  )
}

const styles = StyleSheet.create({ tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } })
