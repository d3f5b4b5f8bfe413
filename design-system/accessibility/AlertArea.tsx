import { useContext, useEffect, useRef } from 'react'
import { View } from 'react-native'

import { screenReader } from '@/device/screen-reader'

import type { AlertAreaProps } from './alertArea.types'
import { InFrontContext } from './InFrontContext'

/** A screen that has just opened is named first. */
const delayMs = 1000

/** Phones say nothing of an alert by themselves. Who is on another screen hears of it when they come back. */
export function AlertArea({ message, ...rest }: AlertAreaProps) {
  const isInFront = useContext(InFrontContext)
  const told = useRef('')
  useEffect(() => {
    if (!isInFront || told.current === message) return
    const timer = setTimeout(() => {
      told.current = message
      screenReader.announce(message)
    }, delayMs)
    return () => clearTimeout(timer)
  }, [message, isInFront])
  return <View {...rest} />
}
