/*
 * Shows text inputs in three groups: framed fields with hints and errors, bare inputs with slots
 * or several lines, and buttons that look like inputs. Only the search input is tied to state in
 * this component; the framed fields are given fixed values or none. The pressable ones share a
 * handler that does nothing, since only their look and press feedback matter here.
 */
import { useState } from 'react'

import { FakeTextField } from '@/design-system/fields/FakeTextField'
import { TextField } from '@/design-system/fields/TextField'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { InputButton } from '@/design-system/inputs/InputButton'
import { TextInput } from '@/design-system/inputs/TextInput'
import { Text } from '@/design-system/text/Text'

import { GalleryPage } from '../parts/GalleryPage'
import { fields, Section } from '../parts/Section'

/**
 * Does nothing, but gives the buttons a handler to call, so they count as pressable without
 * leading anywhere.
 */
const press = () => undefined

export default function Inputs() {
  // One state feeds both the input, through forcedValue, and the counter in its right slot, so the
  // two agree: typing "bus" shows 3. The length counts UTF-16 units, so a single emoji can count
  // as 2 or more.
  const [search, setSearch] = useState('')
  return (
    <GalleryPage title="Inputs">
      <Section title="With a frame" style={fields}>
        <TextField label="First name" hint="As on your travel card" required />
        <TextField label="Last name" value="Okafor" error="Please enter your last name" required />
        <TextField label="Member number" value="A-2041" hint="Given by your agency" readOnly />
        <TextField label="Zone" value="2" isDisabled />
      </Section>
      <Section title="On their own">
        <TextInput
          aria-label="Search"
          placeholder="Search"
          forcedValue={search}
          onChange={setSearch}
          leftSlot={<GlyphIconWrapper icon="magnifying-glass" />}
          rightSlot={<Text>{search.length}</Text>}
        />
        <TextInput aria-label="Notes" placeholder="Notes for the driver" multiline />
        <TextInput
          aria-label="Directions"
          placeholder="Grows with its text"
          multiline
          enableMultilineGrowth
        />
      </Section>
      <Section title="To press">
        <InputButton
          label="Payment method"
          placeholder="Choose one"
          leftSlot={<GlyphIconWrapper icon="credit-card" />}
          rightSlot={<GlyphIconWrapper icon="chevron-right" />}
          onPress={press}
        />
        <InputButton label="Home" value="12 Main Street" onPress={press} />
        <InputButton label="Work" value="1 Quay" error="Outside the service area" onPress={press} />
        <InputButton label="Agency" value="Riverton Transit" isDisabled />
        <FakeTextField label="Nickname" onPress={press} />
        <FakeTextField label="Nickname" value="Robin" onPress={press} />
      </Section>
    </GalleryPage>
  )
}
