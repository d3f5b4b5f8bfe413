/*
 * Lists, registers and updates the phones of the rider who asks. Each answer works on the agency's
 * device store and brings in the rider's id, both to find devices and to set the owner of a new
 * one.
 */
import { z } from 'zod'

import { AppType, DeviceOS, DeviceStatus } from '@quillon/api-client/vocabulary/device'

import { answer } from '../core/answer'
import { listAnswer } from '../core/list'
import type { Device } from '../core/records'

/**
 * Null is a value of its own here: POST fills in null for a missing text, while PATCH leaves a
 * missing token out of the body.
 */
const text = z.string().nullable()

/** The phones to which push notifications go. */
export const devices = [
  listAnswer('GET /devices', {
    filters: { clientId: z.string().optional(), status: z.enum(DeviceStatus).optional() },
    rows: ({ agency, rider, query: { clientId, status } }) =>
      agency.devices.where({ userId: rider.id, clientId, status }),
  }),

  answer('POST /devices', {
    body: {
      clientId: text.default(null),
      expoToken: text.default(null),
      firebaseIid: text.default(null),
      firebaseToken: text.default(null),
      deviceOS: z.enum(DeviceOS).default('android'),
      deviceVersion: z.string(),
      appType: z.enum(AppType).default('rider'),
      appVersion: text.default(null),
      appName: text.default(null),
      mobileAppId: z.uuid().optional(),
    },
    status: 201,
    // The mobileAppId is accepted but split off, so it isn't stored. The body has no status field;
    // a new device starts as "active".
    reply({ world, agency, rider, body: { mobileAppId, ...device } }): Device {
      const owner = { userId: rider.id, organizationId: agency.organization.id }
      return agency.devices.add({ ...world.stamp(), ...owner, ...device, status: 'active' })
    },
  }),

  answer('PATCH /devices/:id', {
    body: {
      status: z.enum(DeviceStatus).optional(),
      expoToken: text.optional(),
      firebaseToken: text.optional(),
      deviceVersion: z.string().optional(),
      appVersion: z.string().optional(),
    },
    reply: ({ agency, rider, params, body }): Device =>
      agency.devices.change(agency.devices.get(params.id, { userId: rider.id }), body),
  }),
]
