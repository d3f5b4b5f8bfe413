import { z } from 'zod'

import type { RiderMeResponse } from '@quillon/api-client/records/rider'
import { CreatedInterface } from '@quillon/api-client/vocabulary/createdInterface'
import {
  NotificationDeliveryMethod,
  RiderNotificationPreference,
} from '@quillon/api-client/vocabulary/notification'
import { UserStatus, VerificationMethod } from '@quillon/api-client/vocabulary/user'
import { RequestAccessibilityFeatureSchema } from '@quillon/domain-logic/accessibility'
import { RiderTypeSchema } from '@quillon/domain-logic/rider'
import { UnauthorizedError } from '@quillon/error-types/accessErrors'
import { Language } from '@quillon/localization/languages'
import { riderPermissionSets } from '@quillon/permissions/areas/riders'

import { answer } from '../core/answer'
import { sendCode, redeemCode } from '../core/codes'
import type { Agency } from '../core/World'

const name = z.string().max(32).nullable()
const values = z.record(z.string(), z.unknown())

const profileFields = {
  firstName: name,
  middleName: name,
  lastName: name,
  email: z.email().max(64).toLowerCase().or(z.literal('')).nullable(),
  phoneNumber: z.e164().nullable(),
  photoUrl: z.string().nullable(),
  photoId: z.uuid().nullable(),
  metadata: values.nullable(),
  defaultRequestMetadata: values,
  defaultPaymentMethodId: z.string().nullable(),
  defaultRiders: z.array(RiderTypeSchema.strict()).nullable(),
  defaultAccessibilityFeatures: z.array(RequestAccessibilityFeatureSchema.strict()).nullable(),
  defaultNotes: z.string().max(2048).nullable(),
  channelPreference: z.enum(NotificationDeliveryMethod).nullable(),
  languagePreference: z.enum(Language).nullable(),
  notificationPreference: z.array(z.enum(RiderNotificationPreference)),
  status: z.enum(UserStatus),
}

/** What those see of a rider who may book for them. */
const representeeFields = [
  'id',
  'firstName',
  'middleName',
  'lastName',
  'phoneNumber',
  'email',
  'photoUrl',
  'defaultRiders',
  'defaultAccessibilityFeatures',
  'defaultNotes',
  'defaultRequestMetadata',
] as const

const asRepresentee = (rider: RiderMeResponse) =>
  Object.fromEntries(representeeFields.map((name) => [name, rider[name]]))

const representeesOf = (agency: Agency, rider: RiderMeResponse) =>
  agency.representatives.where({ representativeId: rider.id, status: 'active' })

/** The signed-in rider's own account. */
export const riderAccount = [
  answer('GET /users/me/rider', { reply: ({ rider }): RiderMeResponse => rider }),

  answer('PATCH /users/me/rider', {
    body: {
      ...z.object(profileFields).partial().shape,
      /** Says where the account was closed. */
      archivedInterface: z.enum(CreatedInterface).optional(),
    },
    reply: ({ agency, rider, body: { archivedInterface, metadata, ...fields } }): RiderMeResponse =>
      agency.riders.change(rider, {
        ...fields,
        // Answers that aren't named stay.
        metadata: metadata && { ...rider.metadata, ...metadata },
      }),
  }),

  answer('DELETE /users/me/rider', { reply: ({ agency, rider }) => agency.riders.remove(rider) }),

  answer('GET /users/me/permissions', {
    reply: () => ({ permissions: [...new Set(riderPermissionSets.rider)] }),
  }),

  answer('POST /users/me/phone/request', {
    body: {
      phoneNumber: z.e164(),
      verificationMethod: z.enum(VerificationMethod).optional(),
    },
    status: 200,
    reply({ world, agency, rider, body }) {
      sendCode(world, agency, body.phoneNumber)
      agency.newPhoneNumbers.set(rider.id, body.phoneNumber)
    },
  }),

  answer('POST /users/me/phone/verify', {
    body: { code: z.string() },
    status: 200,
    reply({ world, agency, rider, body }) {
      const phoneNumber = agency.newPhoneNumbers.get(rider.id)
      if (!phoneNumber) throw new UnauthorizedError('No code was asked for')
      redeemCode(world, agency, phoneNumber, body.code)
      agency.riders.change(rider, { phoneNumber, isPhoneNumberVerified: true })
    },
  }),

  answer('GET /users/me/rider/representees', {
    reply({ agency, rider }) {
      const data = representeesOf(agency, rider).map((link) => ({
        ...link,
        representee: asRepresentee(agency.riders.get(link.representeeId)),
      }))
      return { total: data.length, limit: data.length, skip: 0, data }
    },
  }),

  answer('GET /users/me/rider/representees/:id', {
    reply({ agency, rider, params }) {
      const link = representeesOf(agency, rider).find((each) => each.representeeId === params.id)
      return asRepresentee(agency.riders.get(link?.representeeId ?? ''))
    },
  }),

  answer('GET /riders/:id/addressSuggestions', {
    reply({ agency, rider, params }) {
      const visited = agency.requests
        .where({ riderId: params.id === rider.id ? rider.id : '' })
        .toReversed()
        .flatMap((request) => [
          { address: request.requestedDropoffAddress, location: request.requestedDropoffLocation },
          { address: request.requestedPickupAddress, location: request.requestedPickupLocation },
        ])
      return { data: [...new Map(visited.map((place) => [place.address, place])).values()] }
    },
  }),
]
