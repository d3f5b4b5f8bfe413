import { useEffect, useRef } from 'react'

import { OsType, platformKind } from '@/device/platform-kind'
import { screenReader } from '@/device/screen-reader'

import { AccessibilityFocusHelper } from './AccessibilityFocusHelper'

type Options = {
  /** Spoken when the returned reference is attached to no element. */
  message?: string
  enabled?: boolean
  allowedPlatforms?: readonly OsType[]
  announcementDelay?: number
  announceOnce?: boolean
}

const phones = [OsType.Android, OsType.iOS]

/** Moves a screen reader's focus to the element that takes the returned reference, or speaks. */
export function useAccessibilityAnnouncement<Element extends object>({
  message,
  enabled = true,
  allowedPlatforms = phones,
  announcementDelay = 0,
  announceOnce = false,
}: Options) {
  const element = useRef<Element>(null)
  const isDone = useRef(false)
  const isAllowed = enabled && allowedPlatforms.includes(platformKind)

  useEffect(() => {
    if (!isAllowed || (announceOnce && isDone.current)) return
    isDone.current = true
    if (AccessibilityFocusHelper.tryFocusRef(element)) return
    if (!message?.trim()) return
    const timer = setTimeout(() => screenReader.announce(message), announcementDelay)
    return () => clearTimeout(timer)
  }, [isAllowed, announceOnce, message, announcementDelay])

  return element
}
