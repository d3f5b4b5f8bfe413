import { Image, StyleSheet, View } from 'react-native'

import type { TicketInstanceRecord } from '@quillon/api-client/records/ticket'

import { GlyphIconWrapper, type GlyphName } from '@/design-system/icons/GlyphIconWrapper'
import { GradientView } from '@/design-system/layout/GradientView'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { AnimatedTicketHeader } from './AnimatedTicketHeader'
import { describeStatus } from '../rules/describeStatus'

type Props = { imageUrl?: string | null; ticketInstance: TicketInstanceRecord }

/** A ticket that can be read at arm's length, with a picture that no copy of the screen can turn. */
export function TicketInstanceActivated({ imageUrl, ticketInstance }: Props) {
  const { ticketOption, riderOption, expiryOption } = ticketInstance
  return (
    <View style={styles.ticket}>
      <View style={styles.top}>
        <AnimatedTicketHeader />
        {imageUrl && <Image source={{ uri: imageUrl }} style={styles.picture} />}
      </View>
      <GradientView
        direction="135deg"
        colors={[ThemeColors.backgroundPrimary, ThemeColors.backgroundSecondary]}
        style={styles.bottom}
      >
        <Line icon="ticket" text={ticketOption.name} />
        <Line icon="user" text={riderOption.name} />
        <Line icon="clock" text={expiryOption.name} details={describeStatus(ticketInstance)} />
      </GradientView>
      <View style={styles.tear}>
        <View style={[styles.notch, styles.leftNotch]} />
        <View style={styles.perforation} />
        <View style={[styles.notch, styles.rightNotch]} />
      </View>
    </View>
  )
}

type LineProps = { icon: GlyphName; text: string; details?: string }

const Line = ({ icon, text, details }: LineProps) => (
  <View style={styles.line}>
    <GlyphIconWrapper
      icon={icon}
      size={16}
      color={ThemeColors.contentSecondary}
      style={styles.icon}
    />
    <View style={styles.texts}>
      <Text variant="headingXSmall">{text}</Text>
      {details && <Text variant="bodyMedium">{details}</Text>}
    </View>
  </View>
)

const radius = 28
const notchSize = 56
const topHeight = 210

const part = { borderWidth: 1, borderColor: ThemeColors.borderPrimary, overflow: 'hidden' } as const

const styles = StyleSheet.create({
  ticket: { width: '100%', minHeight: 450, overflow: 'hidden' },
  top: {
    ...part,
    height: topHeight,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 0,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  picture: { width: 80, height: 80, borderRadius: 16 },
  bottom: {
    ...part,
    flexGrow: 1,
    justifyContent: 'center',
    gap: 16,
    paddingVertical: 32,
    paddingHorizontal: 40,
    borderTopWidth: 0,
    borderBottomLeftRadius: radius,
    borderBottomRightRadius: radius,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  icon: { width: 24, alignItems: 'center' },
  texts: { flexShrink: 1 },
  tear: {
    position: 'absolute',
    top: topHeight - notchSize / 2,
    right: 0,
    left: 0,
    height: notchSize,
    justifyContent: 'center',
  },
  perforation: {
    marginHorizontal: notchSize / 2 + 4,
    borderTopWidth: 2,
    borderStyle: 'dashed',
    borderColor: ThemeColors.borderPrimary,
  },
  notch: {
    position: 'absolute',
    width: notchSize,
    height: notchSize,
    borderRadius: notchSize / 2,
    backgroundColor: ThemeColors.backgroundTertiary,
  },
  leftNotch: { left: -notchSize / 2 },
  rightNotch: { right: -notchSize / 2 },
})
