/*
 * Shows a form for counting riders, fed from one table of rider types. The table's keys become the
 * item types, and the three getters look up label, icon and description by those same keys.
 * Submitting only raises the updating flag for 1.5 seconds.
 */
import { useState } from 'react'

import { CountOptionsForm } from '@/design-system/counters/CountOptionsForm'
import type { GlyphName } from '@/design-system/icons/GlyphIconWrapper'

/**
 * The getters read these tuples by position. 'adult' has two entries, so its description comes out
 * as undefined.
 */
const types: Record<string, [label: string, icon: GlyphName, description?: string]> = {
  adult: ['Adult', 'user'],
  senior: ['Senior', 'person-cane', '65 years and over'],
  child: ['Child', 'child', 'Up to 12 years, with an adult'],
}
const start = [{ type: 'adult', count: 1 }]

export default function Counters() {
  const [isUpdating, setUpdating] = useState(false)
  return (
    <CountOptionsForm
      title="How many riders?"
      subHeader="At most four can ride together."
      buttonText="Confirm riders"
      itemTypes={Object.keys(types)}
      items={start}
      maxItems={4}
      getItemLabel={(type) => types[type]?.[0] ?? type}
      getItemIcon={(type) => types[type]?.[1]}
      getItemDescription={(type) => types[type]?.[2]}
      isUpdating={isUpdating}
      onSubmit={() => {
        setUpdating(true)
        setTimeout(() => setUpdating(false), 1500)
      }}
    />
  )
}
