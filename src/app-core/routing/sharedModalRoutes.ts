import { z } from 'zod'

import { isWebPage } from './addresses'
import { text } from './parameters'
import { defineRoute } from './RouteDefinition'

export const AddressModalParamSchema = z.object({
  callbackId: text,
})

export const AddressModalRoute = defineRoute(
  'AddressModal',
  '/modals/address',
  AddressModalParamSchema,
)

export const DateTimeModalParamSchema = z.object({
  callbackId: text,
})

export const DateTimeModalRoute = defineRoute(
  'DateTimeModal',
  '/modals/date-time',
  DateTimeModalParamSchema,
)

export const WebviewParamSchema = z.object({
  uri: text.refine(isWebPage),
})

export const WebviewRoute = defineRoute('Webview', '/modals/webview', WebviewParamSchema)
