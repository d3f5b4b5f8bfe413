import { useEffect, useReducer, useState } from 'react'

import { AddressFormatter } from '@quillon/addresses/AddressFormatter'

import { HostStore } from '@/app-core/clients/HostStore'
import { Logger } from '@/app-core/logging/Logger'
import { LanguageHelper } from '@/locales/LanguageHelper'

import { buildAddressFields } from './buildAddressFields'
import type { FormFields } from '../forms/FormFieldDefinition'

type State = { fields?: FormFields; hasFailed: boolean }

/** The form of a country's addresses. Until it is there, the one before stays. */
export function useAddressFields(country: string) {
  const [formatter] = useState(
    () => new AddressFormatter(HostStore.getHost(), LanguageHelper.getCurrentLanguageCode()),
  )
  const [state, setState] = useState<State>({ hasFailed: false })
  const [attempt, retry] = useReducer((count: number) => count + 1, 0)

  useEffect(() => {
    let isLatest = true
    const finish = (result: Partial<State>) => {
      if (isLatest) setState((before) => ({ ...before, hasFailed: false, ...result }))
    }
    buildAddressFields(formatter, country).then(
      (fields) => finish({ fields }),
      (error: unknown) => {
        Logger.error('Failed to load the address format of a country', { error })
        finish({ hasFailed: true })
      },
    )
    return () => {
      isLatest = false
    }
  }, [formatter, country, attempt])

  return { ...state, retry }
}
