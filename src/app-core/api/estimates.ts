import type { BookingOptionsQuery, EstimateQuery } from '@quillon/api-client/client/estimates'

import { ApiClientBuilder } from '../clients/ApiClientBuilder'

export const estimateServices = (query: EstimateQuery) =>
  ApiClientBuilder.build().estimates.getServices(query)

export const getBookingOptions = (query: BookingOptionsQuery) =>
  ApiClientBuilder.build().estimates.getBookingOptions(query)

export const getEstimateScheduled = (query: BookingOptionsQuery) =>
  ApiClientBuilder.build().estimates.getScheduled(query)
