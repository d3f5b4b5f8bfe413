/*
 * Shows the list rows in four groups: plain, pressable, one of several, and to tick. Rows that
 * only display or press take fixed props. The radio group and the first checkbox need a value that
 * changes, so each sits in an Owner, which passes the current value and a setter to its render
 * function. A press calls the setter, and the new value comes back down as the selected state.
 */
import { View } from 'react-native'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { ErrorableListItem } from '@/design-system/rows/ErrorableListItem'
import { ListItem } from '@/design-system/rows/ListItem'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { ListItemCheckbox } from '@/design-system/rows/ListItemCheckbox'
import { MetadataField } from '@/design-system/rows/MetadataField'
import { RadioListItem } from '@/design-system/rows/RadioListItem'
import { TouchableListItemWrapper } from '@/design-system/rows/TouchableListItemWrapper'
import { Text } from '@/design-system/text/Text'

import { GalleryPage } from '../parts/GalleryPage'
import { Owner } from '../parts/Owner'
import { Section } from '../parts/Section'

/**
 * Shared by the pressable rows, which need a handler but have nowhere to lead.
 */
const press = () => undefined

/**
 * In the radio group the title is key, value and stored choice at once, so titles must be distinct
 * for one row to be selected. It starts with 'Text message'; pressing 'E-mail' stores that string,
 * and the comparison then holds for that row alone. The group's role and label sit on the
 * surrounding View, because the rows describe only themselves. The checkbox error follows from its
 * value: false gives the message, true gives undefined, so ticking it clears the error.
 */
export default function Rows() {
  return (
    <GalleryPage title="Rows">
      <Section title="Plain">
        <ListItem title="Riverton Transit" />
        <ListItem
          title="Main Street Library"
          subtitle="120 Main Street, Riverton"
          leftSlot={<GlyphIconWrapper icon="location-dot" size={20} />}
          rightSlot={<Text>0.4 mi</Text>}
        />
        <MetadataField label="Purchase date" value="March 21, 2026 3:05 PM" />
        <ErrorableListItem title="Phone number" error="Please enter a phone number" />
      </Section>
      <Section title="To press">
        <ListItemButton
          title="Notifications"
          subtitle="Text messages, in English"
          leftSlot={<GlyphIconWrapper icon="comment" size={20} />}
          rightSlot={<GlyphIconWrapper icon="chevron-right" size={14} />}
          onPress={press}
        />
        <TouchableListItemWrapper onPress={press} style={{ padding: 16 }}>
          <Text variant="bodyMediumBold">Content of its own</Text>
        </TouchableListItemWrapper>
      </Section>
      <Section title="One of several">
        <Owner start="Text message">
          {(channel, setChannel) => (
            <View role="radiogroup" aria-label="Channel">
              {['Text message', 'Phone call', 'E-mail'].map((title) => (
                <RadioListItem
                  key={title}
                  title={title}
                  value={title}
                  isSelected={title === channel}
                  onPress={() => setChannel(title)}
                />
              ))}
            </View>
          )}
        </Owner>
      </Section>
      <Section title="To tick">
        <Owner start={false}>
          {(isAccepted, setAccepted) => (
            <ListItemCheckbox
              title="I accept the terms of automatic payments"
              selected={isAccepted}
              onChange={setAccepted}
              error={isAccepted ? undefined : 'Please accept the terms'}
            />
          )}
        </Owner>
        <ListItemCheckbox title="Not to be changed" selected isDisabled />
      </Section>
    </GalleryPage>
  )
}
