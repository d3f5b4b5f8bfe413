import { useRef, type ReactNode } from 'react'
import { View, type GestureResponderEvent } from 'react-native'

import { routeTo } from '@/app-core/routing/navigation'

import { addTap, noTaps, opensMenu } from './tapRun'

/** The hidden way to the developer menu: many quick taps on what it holds. Nobody else notices it. */
export function DeveloperMenuTouchable({ children }: { children: ReactNode }) {
  const run = useRef(noTaps)

  function tap(event: GestureResponderEvent) {
    // Without this the browser sends a click after the touch, which presses what the menu shows
    // there.
    event.preventDefault()
    if (opensMenu(run.current)) routeTo('DeveloperMenu')
    run.current = addTap(run.current, Date.now())
  }

  return (
    <View aria-hidden onStartShouldSetResponder={() => true} onResponderRelease={tap}>
      {children}
    </View>
  )
}
