/*
 * Shows a stop's picture in a pressable frame that is 160 high, or 320 when expanded. The parent
 * decides on the size and handles the press; only a failed load is remembered here.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'

import { FadingImage } from '@/design-system/images/FadingImage'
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
  // After a failed load the whole button goes, not just the image, so no empty frame is left to
  // press. Nothing sets this back, so another picture needs a new mount.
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
        <FadingImage uri={imageUrl} onError={() => setIsMissing(true)} />
      </TransitionView>
    </HapticPressable>
  )
}

const styles = StyleSheet.create({
  frame: { width: '100%', borderRadius: 12, overflow: 'hidden' },
})
