/*
 * Draws the outline of a form with counters: the real title and sub-header, grey rows, and a bar
 * with a grey button. The layout comes from the form's own styles, so a change there moves the
 * placeholder too. The provider around it all holds one clock, which the shimmers in the rows and
 * in the footer find through context.
 */
import { StyleSheet, View } from 'react-native'

import { AnimatedShimmer } from './AnimatedShimmer'
import { ShimmerAnimationStateProvider } from './ShimmerAnimationState'
import { ButtonWrapper } from '../buttons/ButtonWrapper'
import { countOptionsFormStyles } from '../counters/countOptionsFormStyles'
import { LargeTitleScrollFlatList } from '../scroll-screens/LargeTitleScrollFlatList'
import { Text } from '../text/Text'

export type CountOptionsShimmerProps = {
  title: string
  /**
   * An empty string counts as none, and no header is drawn.
   */
  subHeader?: string
  showIcons?: boolean
  count?: number
}

/** Stands in for `CountOptionsForm` while its types load. */
export function CountOptionsShimmer({
  title,
  subHeader,
  showIcons = false,
  count = 3,
}: CountOptionsShimmerProps) {
  // The list's data are bare numbers: a `count` of 3 gives 0, 1 and 2, which `String` turns into
  // the keys '0', '1' and '2'.
  return (
    <ShimmerAnimationStateProvider>
      <LargeTitleScrollFlatList
        title={title}
        isDismissible
        data={Array.from({ length: count }, (_, index) => index)}
        keyExtractor={String}
        renderItem={() => <ShimmerRow hasIcon={showIcons} />}
        contentContainerStyle={countOptionsFormStyles.contentContainer}
        ListHeaderComponent={
          subHeader ? (
            <Text variant="bodyMedium" style={countOptionsFormStyles.subHeader}>
              {subHeader}
            </Text>
          ) : null
        }
        footer={
          <ButtonWrapper styles={countOptionsFormStyles.bar}>
            <AnimatedShimmer style={[countOptionsFormStyles.button, styles.button]} />
          </ButtonWrapper>
        }
      />
    </ShimmerAnimationStateProvider>
  )
}

const ShimmerRow = ({ hasIcon }: { hasIcon: boolean }) => (
  <View style={[countOptionsFormStyles.listItem, styles.row]}>
    {hasIcon && <AnimatedShimmer style={styles.icon} />}
    <View style={styles.texts}>
      <AnimatedShimmer style={styles.title} />
    </View>
    <AnimatedShimmer style={styles.counter} />
  </View>
)

/**
 * These come after the form's shared styles in the arrays, so they win where both set a property.
 * The icon's radius is half its side, which makes a circle, and the counter's is more than half
 * its height, which rounds its ends fully.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingVertical: 8 },
  icon: { width: 32, height: 32, borderRadius: 16, marginRight: 16 },
  texts: { flex: 1, gap: 6 },
  title: { width: '60%', height: 24, borderRadius: 4 },
  counter: { width: 120, height: 48, borderRadius: 48, marginLeft: 16 },
  button: { width: '100%', height: 48, borderRadius: 8 },
})
