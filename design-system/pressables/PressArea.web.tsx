import './focusRing'
import './highContrast'

import {
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  type KeyboardEvent,
  type MouseEvent,
  type PointerEvent,
} from 'react'
import { StyleSheet, View, type GestureResponderEvent } from 'react-native'

import { blendingTime, dimmingTime, pressedOpacity, type PressAreaProps } from './pressArea.types'
import { isStrayTap } from './strayTap'
import { TapGroupContext } from './TapGroup'
import { InFrontContext } from '../accessibility/InFrontContext'

const longPressTime = 500
type PressEvent = GestureResponderEvent

/**
 * An element that the browser itself presses: react-native-web's own renders anew at every touch,
 * hover and focus. The browser animates it too, laid over whatever style it has.
 */
export function PressArea({
  ref,
  children,
  style,
  isDisabled = false,
  isBusy = false,
  colors,
  hitSlop,
  onPress,
  onPressIn,
  onPressOut,
  onLongPress,
  ...rest
}: PressAreaProps) {
  const element = useRef<View>(null)
  const animation = useRef<Animation>(undefined)
  const longPress = useRef<{ timer?: ReturnType<typeof setTimeout>; isOver?: boolean }>({})
  useImperativeHandle(ref, () => element.current as View)
  const tapGroup = useContext(TapGroupContext)
  const isInFront = useContext(InFrontContext)
  const isInert = isDisabled || isBusy

  // As a property, react-native-web would also set `disabled`, and a focused button would lose the
  // focus.
  useEffect(() => {
    const node = element.current as unknown as HTMLElement
    if (isInert) node.setAttribute('aria-disabled', 'true')
    else node.removeAttribute('aria-disabled')
  }, [isInert])

  const press = (event: PointerEvent<HTMLElement>) => {
    if (isInert || event.button !== 0) return
    event.stopPropagation()
    const look = colors ? { backgroundColor: colors[1] } : { opacity: pressedOpacity }
    const duration = colors ? blendingTime : dimmingTime
    animation.current?.cancel()
    animation.current = event.currentTarget.animate(look, { duration, fill: 'forwards' })
    onPressIn?.(event as unknown as PressEvent)

    longPress.current = {}
    if (!onLongPress) return
    longPress.current.timer = setTimeout(() => {
      longPress.current.isOver = true
      onLongPress(event as unknown as PressEvent)
    }, longPressTime)
  }

  const release = (event: PointerEvent<HTMLElement>) => {
    clearTimeout(longPress.current.timer)
    if (!animation.current) return
    animation.current.reverse()
    animation.current = undefined
    onPressOut?.(event as unknown as PressEvent)
  }

  const click = (event: MouseEvent<HTMLElement>) => {
    event.stopPropagation()
    const isStray = isStrayTap(tapGroup ?? event.currentTarget, event.clientX, event.clientY)
    if (!isInert && isInFront && !isStray && !longPress.current.isOver) {
      onPress?.(event as unknown as PressEvent)
    }
    longPress.current = {}
  }

  /** Only the browser's own buttons and links are pressed by keyboard without help. */
  const pressKey = (event: KeyboardEvent<HTMLElement>) => {
    const { target, currentTarget, key } = event
    if (target !== currentTarget || /^(BUTTON|A)$/.test(currentTarget.tagName)) return
    if (key !== 'Enter' && key !== ' ') return
    event.preventDefault()
    currentTarget.click()
  }

  const domEvents = {
    onClick: click,
    onKeyDown: pressKey,
    onPointerDown: press,
    onPointerUp: release,
    onPointerCancel: release,
    onPointerLeave: release,
  } as object

  return (
    <View
      {...rest}
      {...domEvents}
      ref={element}
      aria-busy={isBusy || undefined}
      aria-disabled={undefined}
      tabIndex={rest.tabIndex ?? (isDisabled ? -1 : 0)}
      style={[
        styles.area,
        isInert && styles.inert,
        style,
        colors && { backgroundColor: colors[0] },
      ]}
    >
      {hitSlop ? <View style={[styles.slop, slopStyle(hitSlop)]} /> : null}
      {children}
    </View>
  )
}

function slopStyle(slop: NonNullable<PressAreaProps['hitSlop']>) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop
  return { top: -top, right: -right, bottom: -bottom, left: -left }
}

const styles = StyleSheet.create({
  area: { cursor: 'pointer', userSelect: 'none' },
  inert: { cursor: 'auto' },
  slop: { position: 'absolute' },
})
