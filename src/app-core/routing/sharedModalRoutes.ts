/*
 * Defines the shared modals for an address, a date and time, and a web page.
 */
import { z } from 'zod'

import { isWebPage } from './addresses'
import { text } from './parameters'
import { defineRoute } from './RouteDefinition'

/** Forms of the sign-in open these modals before anyone is signed in. */
const forAll = { isOpenToAll: true }

export const AddressModalParamSchema = z.object({
  callbackId: text,
})

export const AddressModalRoute = defineRoute(
  'AddressModal',
  '/modals/address',
  AddressModalParamSchema,
  forAll,
)

export const DateTimeModalParamSchema = z.object({
  callbackId: text,
})

export const DateTimeModalRoute = defineRoute(
  'DateTimeModal',
  '/modals/date-time',
  DateTimeModalParamSchema,
  forAll,
)

/**
 * A `uri` that isWebPage rejects fails the parse, unlike `pathInApp`, which drops a bad path and
 * reads on.
 */
export const WebviewParamSchema = z.object({
  uri: text.refine(isWebPage),
})

export const WebviewRoute = defineRoute('Webview', '/modals/webview', WebviewParamSchema)
