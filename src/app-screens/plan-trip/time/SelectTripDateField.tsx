import { StyleSheet, View } from 'react-native'

import { moment } from '@quillon/time/moment'

import { getTimezones } from '@/app-core/time/timezones'
import { DateTimePicker } from '@/design-system/date-time/DateTimePicker'
import { DateTimePickerMode } from '@/design-system/date-time/dateTimeVocabulary'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

type Props = { ts: number; minTs: number; onChange: (ts: number) => void }

/** A day and a time on the organisation's clock, which may not be the rider's. */
export function SelectTripDateField({ ts, minTs, onChange }: Props) {
  const { organization: timezone, displayAbbr } = getTimezones(ts)
  return (
    <View style={styles.field}>
      <DateTimePicker
        mode={DateTimePickerMode.DateTime}
        useOrgTimezone
        value={moment.unix(ts)}
        minDate={moment.unix(minTs)}
        onChange={(picked) => onChange(picked.startOf('minute').unix())}
      />
      {timezone && displayAbbr ? (
        <Text variant="bodySmall" color="contentSecondary">
          {st.components.scheduleEstimate.timezoneHint({
            timezone,
            timezoneAbbreviation: displayAbbr,
          })}
        </Text>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({ field: { gap: 8 } })
