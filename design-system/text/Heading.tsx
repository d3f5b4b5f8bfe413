import { useEffect } from 'react'
import type { Text as PlatformText } from 'react-native'

import { OsType } from '@/device/platform-kind/types'

import { Text, type TextProps } from './Text'
import { AccessibilityFocusHelper } from '../accessibility/AccessibilityFocusHelper'
import { useAccessibilityAnnouncement } from '../accessibility/useAccessibilityAnnouncement'

export type HeadingProps = Omit<TextProps, 'ref'> & { autoFocus?: boolean; announceOnce?: boolean }

/** A heading where a screen reader starts when the screen opens. */
export function Heading({
  autoFocus = true,
  announceOnce = true,
  accessible,
  ...rest
}: HeadingProps) {
  const isStart = autoFocus && accessible !== false
  const element = useAccessibilityAnnouncement<PlatformText>({
    enabled: isStart,
    allowedPlatforms: [OsType.Web],
    announceOnce,
  })
  useEffect(() => {
    if (isStart) AccessibilityFocusHelper.setDefault(element)
  }, [isStart, element])

  return <Text accessibilityRole="header" accessible={accessible} {...rest} ref={element} />
}
