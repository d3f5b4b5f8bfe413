import { useState } from 'react'

import { CheckBox } from '@/design-system/selection/CheckBox'
import { SegmentControl } from '@/design-system/selection/SegmentControl'

import { GalleryPage } from '../parts/GalleryPage'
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

export default function Choices() {
  const [time, setTime] = useState(0)
  const [list, setList] = useState(1)
  const [isTicked, setTicked] = useState(true)
  const toggle = () => setTicked(!isTicked)
  return (
    <GalleryPage title="Choices">
      <Section title="Segments">
        <SegmentControl segments={times} currentIndex={time} onChange={setTime} />
        <SegmentControl segments={lists} currentIndex={list} onChange={setList} />
      </Section>
      <Section title="Check boxes">
        <CheckBox selected={isTicked} onPressed={toggle} label="Send me news about my trips" />
        <CheckBox selected={!isTicked} onPressed={toggle} label="Send me news about the service" />
        <CheckBox selected disabled label="Always on" />
      </Section>
    </GalleryPage>
  )
}
