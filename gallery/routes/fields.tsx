/*
 * Gathers the labelled fields for phone numbers, passwords, files, switches and day choices, in
 * ordinary, error and disabled states. Where a field's value has to change, an Owner passes the
 * current value and its setter to a render function, and the field reports back through that
 * setter. Both file fields share one upload function, which works without a server.
 */
import { PasswordField } from '@/design-system/fields/PasswordField'
import { FileField } from '@/design-system/files/FileField'
import type { Upload } from '@/design-system/files/FileInput'
import { PhoneNumberField } from '@/design-system/phone/PhoneNumberField'
import { SwitchField } from '@/design-system/toggles/SwitchField'
import { ToggleGroupField } from '@/design-system/toggles/ToggleGroupField'

import { GalleryPage } from '../parts/GalleryPage'
import { Owner } from '../parts/Owner'
import { fields, Section } from '../parts/Section'

/**
 * Each day serves as both value and label, so 'Mon' becomes { value: 'Mon', label: 'Mon' } and the
 * names must stay distinct.
 */
const days = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'].map((label) => ({
  value: label,
  label,
}))

/**
 * Resolves after 1.5 seconds, which leaves time to see the field while it is busy. Name and type
 * come from the chosen file, but id and size are constant, so two uploads give the same id.
 */
const upload: Upload = async ({ name, type }) => {
  await new Promise((resolve) => setTimeout(resolve, 1500))
  return { id: '1', name, format: type, size: 1 }
}

export default function Fields() {
  return (
    <GalleryPage title="Fields">
      <Section title="Phone number" style={fields}>
        <Owner start="">
          {(phone, setPhone) => (
            <PhoneNumberField
              label="Phone number"
              country="ca"
              initialValue="1"
              hint={`Reported: ${phone}`}
              onChange={setPhone}
            />
          )}
        </Owner>
        <PhoneNumberField
          label="Emergency contact"
          initialValue="+4791234567"
          error="Please check your phone number and try again"
        />
      </Section>
      <Section title="Password and file" style={fields}>
        <PasswordField label="Password" required />
        <Owner<Awaited<ReturnType<Upload>> | undefined> start={undefined}>
          {(file, setFile) => (
            <FileField label="Proof of age" value={file} onChange={setFile} upload={upload} />
          )}
        </Owner>
        <FileField label="Not to be changed" upload={upload} isDisabled />
      </Section>
      <Section title="On or off" style={fields}>
        <Owner<boolean> start>
          {(isOn, setOn) => (
            <SwitchField label="Remind me of my trips" value={isOn} onChange={setOn} />
          )}
        </Owner>
        <SwitchField label="Set by your agency" value isDisabled />
        <ToggleGroupField label="Repeats on" options={days} hint="Any number of days" />
        <ToggleGroupField label="Days off" options={days} error="Please choose a day" />
      </Section>
    </GalleryPage>
  )
}
