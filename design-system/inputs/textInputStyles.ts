import { StyleSheet } from 'react-native'

import { ThemeColors } from '../theme/ThemeColors'

const slot = {
  position: 'absolute',
  top: 8,
  bottom: 8,
  minWidth: 32,
  alignItems: 'center',
  justifyContent: 'center',
  zIndex: 1,
  // Around a button in the slot, a press reaches the input.
  pointerEvents: 'box-none',
} as const

/** What inputs to type into and inputs to press have in common. */
export const textInputStyles = StyleSheet.create({
  container: {
    position: 'relative',
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    borderRadius: 12,
    backgroundColor: ThemeColors.backgroundPrimary,
    overflow: 'hidden',
  },
  inputContainer: { flex: 1, minHeight: 56, justifyContent: 'center' },
  input: {
    borderRadius: 12,
    fontSize: 16,
    fontFamily: 'Inter-500',
    color: ThemeColors.contentPrimary,
  },
  leftSlotContainer: { ...slot, left: 8 },
  rightSlotContainer: { ...slot, right: 8 },
  multiline: { height: 160 },
  /** The border shows the focus. */
  noRing: { outlineWidth: 0 },
})
