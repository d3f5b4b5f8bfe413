/*
 * Puts a badge and an arrow with the headsign in one row, either of which may be missing. With
 * neither, nothing is drawn, so no empty row takes up a gap in the parent.
 */
import { StyleSheet, View } from 'react-native'

import { ShortNameBadge } from './ShortNameBadge'
import { GlyphIconWrapper } from '../icons/GlyphIconWrapper'
import { Text } from '../text/Text'

/**
 * The tag's colours go to ShortNameBadge untouched, which copes with null and a missing "#".
 */
type Props = {
  tagText?: string | null
  tagColor?: string | null
  tagTextColor?: string | null
  /** The destination that the vehicle shows. */
  headsign?: string | null
}

/** What carries the rider, and where to. */
export const SegmentHeader = ({ tagText, tagColor, tagTextColor, headsign }: Props) =>
  tagText || headsign ? (
    <View style={styles.header}>
      {tagText ? (
        <ShortNameBadge text={tagText} backgroundColor={tagColor} textColor={tagTextColor} />
      ) : null}
      {headsign ? (
        <View style={styles.headsign}>
          <GlyphIconWrapper icon="arrow-right" size={14} scaleWithFont />
          <Text variant="bodySmall" flexShrink1>
            {headsign}
          </Text>
        </View>
      ) : null}
    </View>
  ) : null

/**
 * A headsign that doesn't fit beside the badge moves below it, and wraps if it is still too long.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  headsign: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 8 },
})
