import { z } from 'zod'

import type { RequestRecurrence } from '@quillon/api-client/client/requestRecurrences'
import { RequestAccessibilityFeatureSchema } from '@quillon/domain-logic/accessibility'
import { RequestIntentType } from '@quillon/domain-logic/request'
import { RiderTypeSchema } from '@quillon/domain-logic/rider'
import { TimeRuleDays } from '@quillon/domain-logic/timeRule'
import { ValidationError } from '@quillon/error-types/requestErrors'
import { pointSchema } from '@quillon/geometry/schemas'
import { DAY } from '@quillon/time/units'

import { answer } from '../core/answer'
import { listAnswer } from '../core/list'
import { mayBookFor } from '../rides/bookFor'

const notes = z.string().max(2048).nullish()

/** Rides that come again on certain days of the week. */
export const recurrences = [
  listAnswer('GET /requestRecurrences', {
    rows: ({ agency, rider }): RequestRecurrence[] =>
      agency.recurrences.all.filter(({ riderId }) => mayBookFor({ agency, rider }, riderId)),
  }),

  answer('POST /requestRecurrences', {
    body: {
      riderId: z.uuid(),
      serviceId: z.uuid(),
      requestedPickupAddress: z.string(),
      requestedPickupLocation: pointSchema.strict(),
      requestedDropoffAddress: z.string(),
      requestedDropoffLocation: pointSchema.strict(),
      outboundTimeIntent: z.enum(RequestIntentType),
      outboundTime: z.int().min(0).max(DAY),
      riders: z.array(RiderTypeSchema.strict()).min(1),
      paymentMethodId: z.uuid().nullish(),
      accessibilityFeatures: z.array(RequestAccessibilityFeatureSchema.strict()).optional(),
      notes,
      pickupNotes: notes,
      dropoffNotes: notes,
      requestMetadata: z.record(z.string(), z.unknown()).optional(),
      startDate: z.iso.date(),
      endDate: z.iso.date().nullable(),
      days: z.array(z.enum(TimeRuleDays)).min(1),
    },
    status: 201,
    reply({ world, agency, rider, body }): RequestRecurrence {
      agency.services.get(body.serviceId)
      if (!mayBookFor({ agency, rider }, body.riderId)) throw new ValidationError('Unknown rider')
      if (body.endDate && body.endDate < body.startDate) {
        throw new ValidationError('The end date must not lie before the start date')
      }
      return agency.recurrences.add({ ...world.stamp(), status: 'active', ...body })
    },
  }),
]
