/*
 * Shows the current mode's icon in a round button that opens to a pill after a press and closes by
 * itself. `press` reports the toggle, then runs two timers in a row: one keeps the pill open, the
 * next waits while it closes. Both live in the same ref, which also serves as a lock against
 * further presses. The caller owns the mode, so the icons change only with its next props.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { IS_TESTING_ENVIRONMENT } from '@/app-core/configuration/Constants'
import { BUTTON_DIAMETER } from '@/design-system/buttons/RoundButton'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { TransitionView } from '@/design-system/motion/TransitionView'
import { HapticPressable } from '@/design-system/pressables/HapticPressable'
import { Shadows } from '@/design-system/theme/fixedStyles'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { ActiveIcon } from './ActiveIcon'
import { unseen } from './MapButton'
import { MapButtonMode, MapIcon } from './MapButtonMode'

type Props = {
  isDisabled?: boolean
  mapMode: MapButtonMode
  isActive: boolean
  onToggle: () => void
  /** What it can switch between. */
  allModes?: readonly MapButtonMode[]
  style?: StyleProp<ViewStyle>
}

const bothModes = [MapButtonMode.ServiceArea, MapButtonMode.CurrentLocation]
const openMilliseconds = 1000
/**
 * Once the pill starts to close, presses stay blocked for this long.
 */
const movingMilliseconds = 300

/**
 * Names the way back from the mode now shown: from an area to the rider, and from the rider to the
 * route if that is among the modes, else to the map.
 */
function getOtherIcon(mapMode: MapButtonMode, allModes: readonly MapButtonMode[]) {
  if (mapMode !== MapButtonMode.CurrentLocation) return MapIcon.Location
  return allModes.includes(MapButtonMode.RouteArea) ? MapIcon.Route : MapIcon.Map
}

/** Widens for a moment when it is pressed, to show what the next press leads back to. */
export function AnimatedMapToggleButton({
  mapMode,
  isActive,
  onToggle,
  allModes = bothModes,
  isDisabled = false,
  style,
}: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Reads the ref at unmount, so it stops whichever of the two timers is then running.
  useEffect(() => () => clearTimeout(timer.current), [])

  const press = () => {
    // Drops a press made within 1300 ms of the last one that opened the pill: 1000 open and 300
    // closing.
    if (timer.current) return
    onToggle()
    // With a single mode there is nothing to reveal, and no lock either: the next press counts at
    // once.
    if (allModes.length < 2) return
    setIsOpen(true)
    timer.current = setTimeout(() => {
      setIsOpen(false)
      timer.current = setTimeout(() => (timer.current = undefined), movingMilliseconds)
    }, openMilliseconds)
  }

  return (
    <HapticPressable
      {...(!IS_TESTING_ENVIRONMENT && unseen)}
      role="switch"
      aria-checked={isActive}
      testID="centerLocationButton"
      hitSlop={2}
      isDisabled={isDisabled}
      onPress={press}
      style={style}
    >
      <TransitionView property="width" style={[styles.pill, isOpen && styles.openPill]}>
        <TransitionView
          property={['opacity', 'transform']}
          style={[styles.cell, styles.other, isOpen && styles.shownOther]}
        >
          <GlyphIconWrapper icon={getOtherIcon(mapMode, allModes)} size={20} />
        </TransitionView>
        <View style={styles.cell}>
          <ActiveIcon mapMode={mapMode} isActive={isActive} />
        </View>
      </TransitionView>
    </HapticPressable>
  )
}

/**
 * `other` starts transparent at the right edge, where the current icon is. As the pill grows to
 * two diameters, it moves left by one and fills the new half.
 */
const styles = StyleSheet.create({
  pill: {
    width: BUTTON_DIAMETER,
    height: BUTTON_DIAMETER,
    alignItems: 'flex-end',
    borderRadius: BUTTON_DIAMETER / 2,
    backgroundColor: ThemeColors.backgroundPrimary,
    ...Shadows.high,
  },
  openPill: { width: 2 * BUTTON_DIAMETER },
  cell: {
    width: BUTTON_DIAMETER,
    height: BUTTON_DIAMETER,
    alignItems: 'center',
    justifyContent: 'center',
  },
  other: { position: 'absolute', right: 0, opacity: 0, transform: [{ translateX: 0 }] },
  shownOther: { opacity: 1, transform: [{ translateX: -BUTTON_DIAMETER }] },
})
