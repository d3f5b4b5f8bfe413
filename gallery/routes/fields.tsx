import { useState } from 'react'

import { PasswordField } from '@/design-system/fields/PasswordField'
import { FileField } from '@/design-system/files/FileField'
import type { Upload } from '@/design-system/files/FileInput'
import { PhoneNumberField } from '@/design-system/phone/PhoneNumberField'
import { Text } from '@/design-system/text/Text'
import { SwitchField } from '@/design-system/toggles/SwitchField'
import { ToggleGroupField } from '@/design-system/toggles/ToggleGroupField'

import { GalleryPage } from '../parts/GalleryPage'
import { Section } from '../parts/Section'

const days = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'].map((label) => ({
  value: label,
  label,
}))

const upload: Upload = async ({ name, type }) => {
  await new Promise((resolve) => setTimeout(resolve, 1500))
  return { id: '1', name, format: type, size: 1 }
}

export default function Fields() {
  const [phone, setPhone] = useState('')
  const [file, setFile] = useState<Awaited<ReturnType<Upload>>>()
  const [isOn, setOn] = useState(true)
  return (
    <GalleryPage title="Fields">
      <Section title="Phone number">
        <PhoneNumberField label="Phone number" country="ca" initialValue="1" onChange={setPhone} />
        <Text variant="bodySmall">Reported: {phone}</Text>
        <PhoneNumberField
          label="Emergency contact"
          initialValue="+4791234567"
          error="Please check your phone number and try again"
        />
      </Section>
      <Section title="Password and file">
        <PasswordField label="Password" required />
        <FileField label="Proof of age" value={file} onChange={setFile} upload={upload} />
        <FileField label="Not to be changed" upload={upload} disabled />
      </Section>
      <Section title="On or off">
        <SwitchField label="Remind me of my trips" value={isOn} onChange={setOn} />
        <SwitchField label="Set by your agency" value disabled />
        <ToggleGroupField label="Repeats on" options={days} hint="Any number of days" />
        <ToggleGroupField label="Days off" options={days} error="Please choose a day" />
      </Section>
    </GalleryPage>
  )
}
