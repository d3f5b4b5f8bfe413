import { useEffect, useRef, useState } from 'react'
import { Image, ScrollView, StyleSheet, View, type Text as PlatformText } from 'react-native'

import { AccessibilityFocusHelper } from '@/design-system/accessibility/AccessibilityFocusHelper'
import { SectionHeading } from '@/design-system/text/SectionHeading'
import { Text } from '@/design-system/text/Text'

/** The pager has come to rest by then. */
const focusDelay = 300
const widestPicture = 400

type Props = {
  pageTitle: string
  description: string
  imageSource: string
  imageAltText: string
  isFocused: boolean
  width: number
}

/** One page of the guide: a picture and what it is about. */
export function PageContainer({
  pageTitle,
  description,
  imageSource,
  imageAltText,
  isFocused,
  width,
}: Props) {
  const title = useRef<PlatformText>(null)
  useEffect(() => {
    if (!isFocused) return
    const timer = setTimeout(() => AccessibilityFocusHelper.tryFocusRef(title), focusDelay)
    return () => clearTimeout(timer)
  }, [isFocused])

  const side = Math.min(width - 48, widestPicture)
  const [isSmall, setSmall] = useState(false)
  const [isMissing, setMissing] = useState(!imageSource)
  return (
    <View aria-hidden={!isFocused} style={{ width }}>
      <ScrollView
        // So that arrow keys reach a text that is longer than the page.
        tabIndex={isFocused ? 0 : -1}
        persistentScrollbar
        contentContainerStyle={styles.page}
      >
        {!isMissing && (
          <Image
            source={{ uri: imageSource }}
            accessible
            role="img"
            aria-label={imageAltText}
            // A small picture isn't blown up, where the platform tells its size.
            resizeMode={isSmall ? 'center' : 'contain'}
            onLoad={({ nativeEvent: { source } }) => {
              if (source) setSmall(Math.max(source.width, source.height) < side)
            }}
            // The text takes the place of a picture that can't be had.
            onError={() => setMissing(true)}
            style={[styles.picture, { width: side, height: side }]}
          />
        )}
        <SectionHeading ref={title} variant="headingXSmall">
          {pageTitle}
        </SectionHeading>
        <Text variant="bodyMedium">{description}</Text>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingHorizontal: 24, paddingBottom: 16 },
  picture: { alignSelf: 'center', borderRadius: 12 },
})
