import { StyleSheet, View } from 'react-native'

import { Button } from '@/design-system/buttons/Button'
import { variants, type ButtonVariant } from '@/design-system/buttons/buttonStyles'
import { ButtonWithSubtitle } from '@/design-system/buttons/ButtonWithSubtitle'
import { ButtonWrapper } from '@/design-system/buttons/ButtonWrapper'
import { OutlineButton } from '@/design-system/buttons/OutlineButton'
import { RoundButton } from '@/design-system/buttons/RoundButton'
import { TextButton } from '@/design-system/buttons/TextButton'
import { useButtonRow } from '@/design-system/buttons/useButtonRow'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { TouchableButtonWrapper } from '@/design-system/pressables/TouchableButtonWrapper'

import { GalleryPage } from '../parts/GalleryPage'
import { Section } from '../parts/Section'

const press = () => undefined

export default function Buttons() {
  const { row, share } = useButtonRow()
  return (
    <GalleryPage title="Buttons">
      {(Object.keys(variants) as ButtonVariant[]).map((variant) => (
        <Section key={variant} title={variant}>
          <Button text="Book this ride" variant={variant} onPress={press} />
          <View style={row}>
            <Button text="Disabled" size="medium" variant={variant} isDisabled style={share} />
            <Button text="Loading" size="medium" variant={variant} isLoading style={share} />
          </View>
        </Section>
      ))}
      <Section title="Sizes">
        <Button text="Small" size="small" onPress={press} />
        <Button text="Medium" size="medium" onPress={press} />
        <Button text="Large" onPress={press} />
        <ButtonWithSubtitle title="Buy 2 day tickets" subtitle="$12.00" onPress={press} />
      </Section>
      <Section title="Choices and links">
        <OutlineButton label="Visa ending in 4242" subLabel="Payment method" onPress={press} />
        <OutlineButton
          label="Add a payment method"
          leftIconProps={{ icon: 'credit-card', size: 20 }}
          rightIconProps={{ icon: 'chevron-right' }}
          onPress={press}
        />
        <OutlineButton label="Not available" isDisabled />
        <TextButton text="Terms of use" textVariant="interactive" onPress={press} />
        <TouchableButtonWrapper label="Swap the places" onPress={press} style={styles.sign}>
          <GlyphIconWrapper icon="sort-alt" size={20} />
        </TouchableButtonWrapper>
      </Section>
      <Section title="Over a map">
        <View style={styles.pair}>
          <RoundButton icon="location-arrow" aria-label="Centre the map" onPress={press} />
          <RoundButton icon="xmark" aria-label="Close" onPress={press} />
        </View>
      </Section>
      <ButtonWrapper>
        <Button text="Continue" onPress={press} />
      </ButtonWrapper>
    </GalleryPage>
  )
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 12 },
  sign: { alignSelf: 'flex-start', padding: 14 },
})
