import { useReducer, useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { st } from '@/locales'

import { watchLines } from './watchLines'
import { HapticPressable } from '../pressables/HapticPressable'
import { Text, type TextProps } from '../text/Text'

/** A last line that fills more of the width leaves no room for what stands beside it. */
const widestLastLine = 0.8

type Measured = { width?: number; lines?: number[] }

/** Once, while the text is still collapsed. */
const measureOnce = (known: Measured, part: Measured): Measured =>
  known.width && known.lines ? known : { ...known, ...part }

type Props = TextProps & { children: string; containerStyle?: StyleProp<ViewStyle> }

/** The beginning of a text, and all of it on request. Its style lets it fill the free width. */
export function ExpandableText({
  children,
  numberOfLines = 1,
  containerStyle,
  onLayout,
  onTextLayout,
  ...rest
}: Props) {
  const [{ width, lines }, measure] = useReducer(measureOnce, {})
  const [isExpanded, setExpanded] = useState(false)
  const isCut =
    width && lines && (lines.length > numberOfLines || (lines.at(-1) ?? 0) > widestLastLine * width)
  const watched = watchLines((widths) => measure({ lines: widths }))

  return (
    <View style={[isExpanded ? styles.expanded : styles.collapsed, containerStyle]}>
      <Text
        {...rest}
        numberOfLines={isExpanded ? undefined : numberOfLines}
        onTextLayout={(event) => {
          onTextLayout?.(event)
          watched.onTextLayout?.(event)
        }}
        onLayout={(event) => {
          onLayout?.(event)
          watched.onLayout?.(event)
          measure({ width: event.nativeEvent.layout.width })
        }}
      >
        {children}
      </Text>
      {isCut ? (
        <HapticPressable
          aria-expanded={isExpanded}
          hitSlop={14}
          onPress={() => setExpanded(!isExpanded)}
        >
          <Text variant="bodySmall" color="interactivePrimary">
            {isExpanded ? st.common.showLess() : st.common.more()}
          </Text>
        </HapticPressable>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  collapsed: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  expanded: { alignItems: 'flex-start', gap: 4 },
})
