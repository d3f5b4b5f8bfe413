import { FormattedText } from '@/design-system/text/FormattedText'
import { Text } from '@/design-system/text/Text'
import { variants, type TextVariant } from '@/design-system/text/variants'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { GalleryPage } from '../parts/GalleryPage'
import { Section } from '../parts/Section'

const onDark = { backgroundColor: ThemeColors.backgroundInvertedPrimary }

export default function Texts() {
  return (
    <GalleryPage title="Texts">
      <Section title="Variants">
        {(Object.keys(variants) as TextVariant[]).map((variant) => (
          <Text
            key={variant}
            variant={variant}
            accessibilityRole="none"
            style={/inverted/i.test(variant) && onDark}
          >
            {variant}
          </Text>
        ))}
      </Section>
      <Section title="A value of its own look">
        <FormattedText
          variant="bodyMedium"
          text="Vehicle arrived. Please board within {{time}} min"
          tokens={{
            time: {
              value: '2:05',
              wrapper: (value) => (
                <Text variant="bodyMediumBold" color="negativePrimary">
                  {value}
                </Text>
              ),
            },
          }}
        />
      </Section>
    </GalleryPage>
  )
}
