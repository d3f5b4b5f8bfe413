import { StyleSheet, View } from 'react-native'

import { formatDateAccordingToOrg } from '@/app-core/time/organizationTime'
import { Text } from '@/design-system/text/Text'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import { getPillColors } from './caseStatusThemeMap'
import type { ListedCase } from './queries/useCases'

/** What a case is about, since when, and how it stands. */
export function CasesListItem({ createdAt, type, status }: ListedCase) {
  const [color, background] = getPillColors(status?.theme ?? null)
  return (
    <View style={styles.card}>
      {type ? <Text variant="bodyMediumBold">{type}</Text> : null}
      <Text variant="bodySmall">{formatDateAccordingToOrg(createdAt)}</Text>
      {status?.label ? (
        <View style={[styles.pill, { backgroundColor: ThemeColors[background] }]}>
          <Text variant="bodySmall" color={color}>
            {status.label}
          </Text>
        </View>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    gap: 8,
    marginBottom: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  pill: {
    alignSelf: 'flex-start',
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 16,
  },
})
