import { Image, StyleSheet, View } from 'react-native'

import type { TicketInstanceRecord } from '@quillon/api-client/records/ticket'

import { FocusPreservedHapticPressable } from '@/design-system/pressables/FocusPreservedHapticPressable'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { describeStatus } from '../rules/describeStatus'
import { TicketHelper } from '../rules/TicketHelper'

type Props = {
  imageUrl?: string | null
  ticketInstance: TicketInstanceRecord
  /** Without it the ticket is only shown. */
  onPress?: () => void
  showBottomText?: boolean
}

/** A ticket as a stub with notches at its sides. */
export function TicketInstance({ onPress, ...ticket }: Props) {
  if (!onPress) {
    return (
      <View style={styles.card}>
        <Stub {...ticket} />
      </View>
    )
  }
  return (
    <FocusPreservedHapticPressable
      id={`ticket-${ticket.ticketInstance.id}`}
      accessibilityRole="button"
      onPress={onPress}
      style={styles.card}
    >
      <Stub {...ticket} />
    </FocusPreservedHapticPressable>
  )
}

function Stub({ imageUrl, ticketInstance, showBottomText = true }: Omit<Props, 'onPress'>) {
  const { ticketOption, expiryOption, riderOption } = ticketInstance
  const status = TicketHelper.getTicketStatus(ticketInstance)
  const statusText = showBottomText ? describeStatus(ticketInstance) : undefined
  const isOver = status === 'cancelled' || status === 'expired'
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        {imageUrl && (
          <View>
            <Image source={{ uri: imageUrl }} style={styles.picture} />
            {status === 'active' && <View testID="active-dot" style={styles.dot} />}
          </View>
        )}
      </View>
      <View style={styles.right}>
        <Text variant="bodyMediumBold">{ticketOption.name}</Text>
        <Text variant="bodyMedium">{expiryOption.name}</Text>
        <Text variant="bodyMedium">{riderOption.name}</Text>
        {statusText && (
          <Text
            variant="bodySmall"
            color={
              status === 'inactive'
                ? 'interactivePrimary'
                : isOver
                  ? 'contentSecondary'
                  : 'contentPrimary'
            }
            mt8
          >
            {statusText}
          </Text>
        )}
      </View>
      <View pointerEvents="none" style={[styles.notch, styles.leftNotch]} />
      <View pointerEvents="none" style={[styles.notch, styles.rightNotch]} />
    </View>
  )
}

const notchSize = 24

const styles = StyleSheet.create({
  card: {
    width: '100%',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 16 },
  left: { width: '25%', alignItems: 'center' },
  right: { width: '75%', paddingRight: 24 },
  picture: { width: 40, height: 40, borderRadius: 8 },
  dot: {
    position: 'absolute',
    right: -4,
    bottom: -4,
    width: 12,
    height: 12,
    borderWidth: 2,
    borderColor: ThemeColors.backgroundPrimary,
    borderRadius: 6,
    backgroundColor: ThemeColors.accentGreenSecondary,
  },
  notch: {
    position: 'absolute',
    top: '50%',
    width: notchSize,
    height: notchSize,
    marginTop: -notchSize / 2,
    borderRadius: notchSize / 2,
    backgroundColor: ThemeColors.backgroundSecondary,
  },
  leftNotch: { left: -notchSize / 2 },
  rightNotch: { right: -notchSize / 2 },
})
