import type { UseSpinButton } from './spinButton.types'
import { useAccessibilityAnnouncement } from '../accessibility/useAccessibilityAnnouncement'

export const useSpinButton: UseSpinButton = ({ label, value, onStep }) => {
  useAccessibilityAnnouncement({ message: String(value) })
  return {
    accessible: true,
    accessibilityRole: 'adjustable',
    'aria-label': label,
    accessibilityValue: { text: String(value) },
    accessibilityActions: [{ name: 'decrement' }, { name: 'increment' }],
    onAccessibilityAction: ({ nativeEvent }) =>
      onStep(nativeEvent.actionName === 'increment' ? 'increment' : 'decrement'),
  }
}
