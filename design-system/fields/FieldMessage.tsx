/*
 * Draws the single line below an input, choosing between error and hint, and has the error
 * announced.
 */
import { StyleSheet } from 'react-native'

import { InputHint } from './InputHint'
import { useErrorAnnouncement } from './useErrorAnnouncement'
import { ThemeColors } from '../theme/ThemeColors'

type Props = {
  id: string
  hint?: string
  error?: string
  hideError: boolean
  isDimmed: boolean
  shouldAnnounceError: boolean
}

/** The line below an input: what is wrong, else what helps. An error is spoken once, as it comes. */
export function FieldMessage({ id, hint, error, hideError, isDimmed, shouldAnnounceError }: Props) {
  // Stays above the early return, because hooks must run in the same order on every render.
  useErrorAnnouncement(error, shouldAnnounceError)
  // With hideError set, an error falls through to the hint below.
  if (error && !hideError) {
    return (
      <InputHint
        id={id}
        {...(shouldAnnounceError && { role: 'alert', accessibilityLiveRegion: 'polite' })}
        style={[styles.message, styles.error]}
      >
        {error}
      </InputHint>
    )
  }
  // Without a hint InputHint draws nothing, so no empty line takes up space.
  return (
    <InputHint id={id} hideHint={!hint} style={[styles.message, isDimmed && styles.dimmed]}>
      {hint}
    </InputHint>
  )
}

/**
 * The error and dimmed colours come later in the style lists, so they override this one.
 */
const styles = StyleSheet.create({
  message: {
    marginTop: 8,
    fontSize: 14,
    lineHeight: 16,
    fontFamily: 'Inter-400',
    color: ThemeColors.contentSecondary,
  },
  error: { color: ThemeColors.negativePrimary },
  dimmed: { color: ThemeColors.contentTertiary },
})
