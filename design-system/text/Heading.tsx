import type { Text as PlatformText } from 'react-native'

import { OsType } from '@/device/platform-kind/types'

import { Text, type TextProps } from './Text'
import { useAccessibilityAnnouncement } from '../accessibility/useAccessibilityAnnouncement'
import { useDefaultFocus } from '../accessibility/useDefaultFocus'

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
  useDefaultFocus(element, isStart)

  return <Text accessibilityRole="header" accessible={accessible} {...rest} ref={element} />
}
