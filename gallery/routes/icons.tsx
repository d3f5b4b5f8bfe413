/*
 * Lays out the icon sets and images of the design system in wrapping grids. The glyphs, drawn
 * pictures and images are read from their own registries, so an entry added to one of those
 * appears here without a change to the page. Each such entry is wrapped in a captioned cell, while
 * the two disc icons stand alone.
 */
import { StyleSheet, View, Image } from 'react-native'

import { glyphCodes } from '@/design-system/icons/glyphCodes'
import { GlyphIconWrapper, type GlyphName } from '@/design-system/icons/GlyphIconWrapper'
import { IconCircle } from '@/design-system/icons/IconCircle'
import { SvgIcon, svgIconNames } from '@/design-system/icons/SvgIcon'
import { SvgIconWrapper } from '@/design-system/icons/SvgIconWrapper'
import { Images } from '@/design-system/images/Images'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { GalleryPage } from '../parts/GalleryPage'
import { Section } from '../parts/Section'

/**
 * Puts a caption under whatever it is given. The caption is the registry key, which is the name to
 * use in code.
 */
const Named = ({ name, children }: { name: string; children: React.ReactNode }) => (
  <View style={styles.cell}>
    {children}
    <Text s12 textCenter style={styles.name}>
      {name}
    </Text>
  </View>
)

/**
 * Object.keys is typed as string[], so the cast to GlyphName[] is needed before a key can be
 * passed as an icon.
 */
export default function Icons() {
  return (
    <GalleryPage title="Icons and pictures">
      <Section title="On a disc" style={styles.grid}>
        <IconCircle icon="bus" backgroundColor={ThemeColors.interactivePrimary} />
        <IconCircle icon="heart" size={56} backgroundColor={ThemeColors.negativePrimary} />
      </Section>
      <Section title="Glyphs" style={styles.grid}>
        {(Object.keys(glyphCodes) as GlyphName[]).map((name) => (
          <Named key={name} name={name}>
            <GlyphIconWrapper icon={name} size={24} />
          </Named>
        ))}
      </Section>
      <Section title="Drawn pictures" style={styles.grid}>
        {svgIconNames.map((name) => (
          <Named key={name} name={name}>
            <SvgIconWrapper
              icon={SvgIcon[name]}
              widthFixed={64}
              heightFixed={48}
              color={ThemeColors.positivePrimary}
            />
          </Named>
        ))}
      </Section>
      <Section title="Images" style={styles.grid}>
        {Object.entries(Images).map(([name, source]) => (
          <Named key={name} name={name}>
            <Image source={source} resizeMode="contain" style={styles.image} />
          </Named>
        ))}
      </Section>
    </GalleryPage>
  )
}

/**
 * Cells are 104 wide, so a row of 375 holds three of them (312) and wraps the fourth (416). Images
 * are fitted whole into 64 by 48: a square one is drawn 48 by 48, and the tinted background shows
 * in the 8 units left on either side.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
  cell: { width: 104, alignItems: 'center', gap: 6 },
  name: { maxWidth: '100%' },
  image: { width: 64, height: 48, backgroundColor: ThemeColors.backgroundTertiary },
})
