import { useState } from 'react'
import { Image, StyleSheet } from 'react-native'

import { TransitionView } from '@/design-system/motion/TransitionView'
import { HapticPressable } from '@/design-system/pressables/HapticPressable'
import { ImpactStyle } from '@/device/haptics/types'

type Props = {
  imageUrl: string
  label: string
  isExpanded: boolean
  onPress: () => void
}

const height = { collapsed: 160, expanded: 320 }

/** Shows riders what to look for. It grows and shrinks with the sheet. */
export function StopPicture({ imageUrl, label, isExpanded, onPress }: Props) {
  const [isLoaded, setIsLoaded] = useState(false)
  const [isMissing, setIsMissing] = useState(false)
  if (isMissing) return null
  return (
    <HapticPressable
      aria-label={label}
      aria-expanded={isExpanded}
      haptic={ImpactStyle.Soft}
      onPress={onPress}
    >
      <TransitionView
        property="height"
        duration={500}
        style={[styles.frame, { height: isExpanded ? height.expanded : height.collapsed }]}
      >
        <TransitionView
          property="opacity"
          duration={150}
          style={[StyleSheet.absoluteFill, { opacity: isLoaded ? 1 : 0 }]}
        >
          <Image
            source={{ uri: imageUrl }}
            resizeMode="cover"
            onLoad={() => setIsLoaded(true)}
            onError={() => setIsMissing(true)}
            style={StyleSheet.absoluteFill}
          />
        </TransitionView>
      </TransitionView>
    </HapticPressable>
  )
}

const styles = StyleSheet.create({
  frame: { width: '100%', borderRadius: 12, overflow: 'hidden' },
})
