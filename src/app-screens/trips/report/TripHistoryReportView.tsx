import { StyleSheet, View } from 'react-native'

import { Button } from '@/design-system/buttons/Button'
import { DatePickerField } from '@/design-system/date-time/DatePickerField'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'
import { Text } from '@/design-system/text/Text'
import { st } from '@/locales'

/** All days are texts, "2026-03-21". */
type Props = {
  startDate: string
  endDate: string
  startDateError?: string
  endDateError?: string
  startDateMin?: string
  startDateMax?: string
  endDateMin?: string
  endDateMax?: string
  isSubmitting: boolean
  onStartDateChange: (day: string) => void
  onEndDateChange: (day: string) => void
  onSubmit: () => void
}

export function TripHistoryReportView(props: Props) {
  const texts = st.screens.myTrips
  return (
    <LargeTitleScrollView title={texts.tripHistoryReport()} isDismissible>
      <View style={styles.content}>
        <Text variant="bodyMedium">{texts.tripHistoryReportDescription()}</Text>
        <View style={styles.fields}>
          <DatePickerField
            label={texts.startDate()}
            placeholder={texts.selectStartDate()}
            value={props.startDate}
            onChange={props.onStartDateChange}
            minDate={props.startDateMin}
            maxDate={props.startDateMax}
            error={props.startDateError}
            required
          />
          <DatePickerField
            label={texts.endDate()}
            placeholder={texts.selectEndDate()}
            value={props.endDate}
            onChange={props.onEndDateChange}
            minDate={props.endDateMin}
            maxDate={props.endDateMax}
            error={props.endDateError}
          />
        </View>
        <Button
          text={texts.downloadReport()}
          isLoading={props.isSubmitting}
          onPress={props.onSubmit}
        />
      </View>
    </LargeTitleScrollView>
  )
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingBottom: 16 },
  fields: { gap: 16, marginTop: 24, marginBottom: 32 },
})
