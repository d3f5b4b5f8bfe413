import { useEffect, useReducer, useState } from 'react'

import { AddressFormatter } from '@quillon/addresses/AddressFormatter'

import { HostStore } from '@/app-core/clients/HostStore'
import { Logger } from '@/app-core/logging/Logger'
import { LanguageHelper } from '@/locales/LanguageHelper'

import { buildAddressFields } from './buildAddressFields'
import type { FormFields } from '../forms/FormFieldDefinition'
import type { LoadedData } from '../states/contentState'

type State = Pick<LoadedData<FormFields>, 'data' | 'error' | 'isFetching'>

/** The form of a country's addresses. Until it is there, the one before stays. */
export function useAddressFields(country: string): LoadedData<FormFields> {
  const [formatter] = useState(
    () => new AddressFormatter(HostStore.getHost(), LanguageHelper.getCurrentLanguageCode()),
  )
  const [state, setState] = useState<State>({ data: undefined, error: null })
  const [attempt, tryAgain] = useReducer((count: number) => count + 1, 0)

  useEffect(() => {
    let isLatest = true
    const finish = (result: State) => {
      if (isLatest) setState(result)
    }
    buildAddressFields(formatter, country).then(
      (data) => finish({ data, error: null }),
      (error: Error) => {
        Logger.error('Failed to load the address format of a country', { error })
        finish({ data: undefined, error })
      },
    )
    return () => {
      isLatest = false
    }
  }, [formatter, country, attempt])

  const refetch = () => {
    setState((before) => ({ ...before, isFetching: true }))
    tryAgain()
  }
  return { ...state, refetch }
}
