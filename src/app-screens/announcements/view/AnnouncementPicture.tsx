import { useState } from 'react'
import { Image, StyleSheet } from 'react-native'

import { TransitionView } from '@/design-system/motion/TransitionView'

export function AnnouncementPicture({ imageUrl }: { imageUrl: string }) {
  const [isLoaded, setIsLoaded] = useState(false)
  const [isMissing, setIsMissing] = useState(false)
  if (isMissing) return null
  return (
    <TransitionView
      aria-hidden
      property="opacity"
      duration={150}
      style={[styles.frame, { opacity: isLoaded ? 1 : 0 }]}
    >
      <Image
        source={{ uri: imageUrl }}
        resizeMode="cover"
        onLoad={() => setIsLoaded(true)}
        onError={() => setIsMissing(true)}
        style={StyleSheet.absoluteFill}
      />
    </TransitionView>
  )
}

const styles = StyleSheet.create({
  frame: { width: '100%', aspectRatio: 1, borderRadius: 8, overflow: 'hidden' },
})
