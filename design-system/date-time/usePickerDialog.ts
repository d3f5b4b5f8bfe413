import { useCallback, useContext, useEffect, useRef } from 'react'

import type { DateDialog } from '@/device/date-dialog/types'

import { openPickerDialog } from './openPickerDialog'
import { InFrontContext } from '../accessibility/InFrontContext'

/** Lets the rider pick in the platform's dialog, which closes with its screen, or when another covers that. */
export function usePickerDialog() {
  const dialog = useRef<DateDialog>(undefined)
  const isInFront = useContext(InFrontContext)
  useEffect(() => (isInFront ? () => dialog.current?.close() : undefined), [isInFront])

  return useCallback((options: Parameters<typeof openPickerDialog>[0]) => {
    dialog.current = openPickerDialog(options)
    return dialog.current.picked
  }, [])
}
