import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { FadingImage } from '@/design-system/images/FadingImage'

export function AnnouncementPicture({ imageUrl }: { imageUrl: string }) {
  const [isMissing, setIsMissing] = useState(false)
  return isMissing ? null : (
    <View aria-hidden style={styles.frame}>
      <FadingImage uri={imageUrl} onError={() => setIsMissing(true)} />
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { width: '100%', aspectRatio: 1, borderRadius: 8, overflow: 'hidden' },
})
