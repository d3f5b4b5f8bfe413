import { StyleSheet, View } from 'react-native'

import { RequestStatus } from '@quillon/domain-logic/request'

import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'
import { st } from '@/locales'

const bad = { ground: 'negativeLowContrast', text: 'negativeHighContrast' } as const
const good = { ground: 'accentGreenLowContrast', text: 'accentGreenHighContrast' } as const

/** A trip in any other state needs no word. */
const colors: Partial<Record<RequestStatus, typeof bad | typeof good>> = {
  [RequestStatus.NoDriversAvailable]: bad,
  [RequestStatus.Cancelled]: bad,
  [RequestStatus.Arriving]: good,
  [RequestStatus.InProgress]: good,
}

export function RequestStatusPill({ status }: { status?: RequestStatus }) {
  const color = status && colors[status]
  if (!color) return null
  return (
    <View style={[styles.pill, { backgroundColor: ThemeColors[color.ground] }]}>
      <Text variant="bodySmall" color={color.text}>
        {st.enums.requestStatus[status]()}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  pill: { paddingVertical: 2, paddingHorizontal: 8, borderRadius: 8 },
})
