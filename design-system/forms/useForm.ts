import { compareStructural, toJS } from 'mobx'
import { useEffect, useRef, useState } from 'react'
import {
  useForm as useLibraryForm,
  type Control,
  type ResolverResult,
  type UseFormProps,
} from 'react-hook-form'
import type { z } from 'zod'

import { st } from '@/locales'

import type { FormErrors, FormValues } from './FormFieldDefinition'
import { toName, withKeys, withNames } from './formNames'
import { pickChanged } from './pickChanged'
import { useRunningUploads } from './useRunningUploads'
import { useStableHandler } from '../pressables/useStableHandler'
import { useIsOpen } from '../screen/useIsOpen'

/** What fields bind to. */
export type FormControl = {
  library: Control<FormValues>
  /** Fields with a text of their own begin anew with each. */
  resetCount: number
  /** The form isn't submitted before these have ended. */
  noteUpload: (upload: Promise<void>) => void
}

export type UseFormOptions<Values extends FormValues> = Omit<
  UseFormProps<FormValues>,
  'resolver' | 'defaultValues' | 'values'
> & {
  /** A rule for each value; values without one are submitted as they are. */
  schema: z.ZodType<Values>
  /** The values to start with, or what loads them. */
  defaultValues?: Readonly<FormValues> | (() => Promise<FormValues>)
  /** Also told what of it the rider has changed. */
  onSubmit: (values: Values, changed: FormValues) => void | Promise<void>
}

const isLoader = (defaults: unknown): defaults is () => Promise<FormValues> =>
  typeof defaults === 'function'

/**
 * Binds a form's values to their rules and to what submits them. Errors show from the first attempt to
 * submit on. Other defaults start the form afresh, except for what `resetOptions` keep; equal ones leave
 * alone what the rider typed.
 */
export function useForm<Values extends FormValues>({
  schema,
  defaultValues = {},
  onSubmit,
  ...options
}: UseFormOptions<Values>) {
  const [resetCount, setResetCount] = useState(0)
  const isSubmitting = useRef(false)
  const uploads = useRunningUploads()
  const [isAwaitingUploads, setIsAwaitingUploads] = useState(false)
  const isOpen = useIsOpen()
  const form = useLibraryForm<FormValues>({
    ...options,
    resolver: (named) => check(schema, withKeys(named)),
    defaultValues: isLoader(defaultValues)
      ? async () => withNames(await defaultValues())
      : withNames(toJS(defaultValues)),
  })

  const reset = (values: Readonly<FormValues>) => {
    form.reset(withNames(toJS(values)), options.resetOptions)
    setResetCount((count) => count + 1)
  }
  const startedFrom = useRef(defaultValues)
  useEffect(() => {
    if (isLoader(defaultValues) || compareStructural(startedFrom.current, defaultValues)) return
    startedFrom.current = toJS(defaultValues)
    reset(defaultValues)
  })

  const { defaultValues: before = {} } = form.formState
  const submit = useStableHandler(
    form.handleSubmit((named) => {
      const values = withKeys(named)
      const changed = pickChanged(values, withKeys(form.getValues()), withKeys(before))
      return onSubmit(values as Values, changed)
    }),
  )
  const submitAfterUploads = async () => {
    setIsAwaitingUploads(true)
    try {
      const haveArrived = await uploads.haveArrived()
      // A rider who has left the screen during the uploads doesn't want to submit any more.
      if (haveArrived && isOpen()) await submit()
    } finally {
      setIsAwaitingUploads(false)
    }
  }

  return {
    control: {
      library: form.control,
      resetCount,
      noteUpload: uploads.note,
    } satisfies FormControl,
    formState: {
      get errors() {
        return withKeys(form.formState.errors as FormErrors)
      },
      get isSubmitting() {
        return form.formState.isSubmitting || isAwaitingUploads
      },
      get isLoading() {
        return form.formState.isLoading
      },
      get isDirty() {
        return form.formState.isDirty
      },
    },
    // eslint-disable-next-line react-hooks/incompatible-library -- only matters to a compiler that isn't used
    watch: (key: string) => form.watch(toName(key)),
    reset,
    /** A second press changes nothing while the first one is at work. */
    async handleSubmit() {
      if (isSubmitting.current) return
      isSubmitting.current = true
      const run = uploads.areAny ? submitAfterUploads : submit
      await run().finally(() => (isSubmitting.current = false))
    },
  }
}

/** The first thing that is wrong with each value, however deep inside it. */
async function check(
  schema: z.ZodType<FormValues>,
  values: FormValues,
): Promise<ResolverResult<FormValues>> {
  const { data, error } = await schema.safeParseAsync(values, {
    error: () => st.form.fields.dateTimeField.invalidValueError(),
  })
  if (!error) return { values: withNames({ ...values, ...data }), errors: {} }
  const errors: Record<string, { type: string; message: string }> = {}
  for (const { path, code, message } of error.issues) {
    errors[String(path[0])] ??= { type: code ?? 'custom', message }
  }
  return { values: {}, errors: withNames(errors) }
}
