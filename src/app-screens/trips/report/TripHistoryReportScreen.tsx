import { useState } from 'react'

import { toMachineText } from '@quillon/time/toMachineText'

import { useSingleRun } from '@/app-core/actions/useSingleRun'
import { ErrorHelper } from '@/app-core/errors/ErrorHelper'
import { Logger } from '@/app-core/logging/Logger'
import { routeTo } from '@/app-core/routing/navigation'
import { useIsOpen } from '@/design-system/screen/useIsOpen'

import { TripHistoryReportView } from './TripHistoryReportView'
import { useTripHistoryReportMutation } from './useTripHistoryReportMutation'
import { validateDateRange } from './validateDateRange'

/** Lets the rider choose the period of a report on their trips and payments. */
export function TripHistoryReportScreen() {
  const isOpen = useIsOpen()
  const [startDate, setStartDate] = useState('')
  const [endDate, setEndDate] = useState('')
  const [areErrorsShown, setErrorsShown] = useState(false)
  const { mutateAsync } = useTripHistoryReportMutation()
  const { isBusy, run } = useSingleRun()
  const range = validateDateRange(startDate, endDate)
  const { parsedStartDate, effectiveEndDate, startDateError, endDateError } = range

  const change = (set: (day: string) => void) => (day: string) => {
    set(day)
    setErrorsShown(false)
  }

  function openPreview(uri: string) {
    const lastDay = toMachineText(effectiveEndDate)
    const fileName = `trip-history-report-${startDate}-${lastDay}.pdf`
    routeTo('TripHistoryReportPreview', { params: { fileUri: uri, fileName }, push: true })
  }

  async function submit() {
    setErrorsShown(true)
    if (startDateError || endDateError || !parsedStartDate) return
    const period = {
      from: parsedStartDate.unix(),
      to: effectiveEndDate.clone().endOf('day').unix(),
    }
    try {
      const { file } = await mutateAsync(period)
      if (file && isOpen()) openPreview(file.uri)
    } catch (error) {
      Logger.error('Error while generating trip history report', { error })
      if (isOpen()) ErrorHelper.displayErrorAlert(error)
    }
  }

  return (
    <TripHistoryReportView
      startDate={startDate}
      endDate={endDate}
      startDateError={areErrorsShown ? startDateError : undefined}
      endDateError={areErrorsShown ? endDateError : undefined}
      startDateMin={toMachineText(range.earliestAllowedStartDate)}
      startDateMax={toMachineText(effectiveEndDate)}
      endDateMin={parsedStartDate && toMachineText(parsedStartDate)}
      endDateMax={toMachineText(range.today)}
      isSubmitting={isBusy}
      onStartDateChange={change(setStartDate)}
      onEndDateChange={change(setEndDate)}
      onSubmit={() => void run(submit)}
    />
  )
}
