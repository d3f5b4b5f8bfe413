import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { NotificationType } from '@/device/haptics/types'

import { ConfirmationModalStore, ConfirmationModalViewMode } from './ConfirmationModalStore'
import { FocusTrapWrapper } from '../accessibility/FocusTrapWrapper'
import { useAccessibilityAnnouncement } from '../accessibility/useAccessibilityAnnouncement'
import { IconCircle } from '../icons/IconCircle'
import { TransitionView } from '../motion/TransitionView'
import { HapticsHelper } from '../pressables/HapticsHelper'
import { Heading } from '../text/Heading'
import { ThemeColors } from '../theme/ThemeColors'

const fadingTime = 200

/** The one overlay that confirms a finished action, above every screen. */
export const ConfirmationModal = observer(function ConfirmationModal() {
  const { open, params } = ConfirmationModalStore
  /** From the first frame of fading in to the last one of fading out. */
  const [isFadedIn, setFadedIn] = useState(false)

  useEffect(() => {
    if (!open) {
      const timer = setTimeout(() => setFadedIn(false), fadingTime)
      return () => clearTimeout(timer)
    }
    HapticsHelper.notificationAsync(NotificationType.Success).catch(() => undefined)
    const frame = requestAnimationFrame(() => setFadedIn(true))
    return () => cancelAnimationFrame(frame)
  }, [open])

  const content = useAccessibilityAnnouncement<View>({
    message: params.text,
    enabled: open && isFadedIn,
    announcementDelay: 500,
  })
  const { top } = useSafeAreaInsets()
  const windowHeight = useWindowDimensions().height
  if (!open && !isFadedIn) return null

  const isFull = params.viewMode === ConfirmationModalViewMode.FULL
  const height = (isFull ? windowHeight : windowHeight / 2) - top
  return (
    <FocusTrapWrapper asOverlay>
      <TransitionView
        property="opacity"
        duration={fadingTime}
        testID="confirmationModal"
        style={[styles.layer, { opacity: open && isFadedIn ? 1 : 0 }]}
      >
        <View style={[styles.panel, { height }]}>
          <View ref={content} accessible style={[styles.content, isFull && { marginTop: -top }]}>
            <IconCircle
              icon="check"
              size={80}
              color={ThemeColors.backgroundPrimary}
              backgroundColor={ThemeColors.interactivePrimary}
              style={styles.icon}
            />
            <Heading variant="header" ph16 textCenter autoFocus={false}>
              {params.text}
            </Heading>
          </View>
        </View>
      </TransitionView>
    </FocusTrapWrapper>
  )
})

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    justifyContent: 'flex-end',
    backgroundColor: ThemeColors.backgroundSecondary,
  },
  panel: { width: '100%', borderRadius: 10, backgroundColor: ThemeColors.backgroundSecondary },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  icon: { marginBottom: 32 },
})
