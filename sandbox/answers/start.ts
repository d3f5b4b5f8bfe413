/*
 * Gives the app what it needs around sign-in: the organisations it serves, the oldest version
 * allowed, terms, announcements, onboarding and custom fields. What comes before sign-in is an
 * open answer that reads the world, while the rest works on the agency of the session.
 */
import { z } from 'zod'

import type { Announcement } from '@quillon/api-client/records/announcement'
import type { GlobalMobileApp } from '@quillon/api-client/records/mobileApp'
import { ClientType } from '@quillon/api-client/vocabulary/user'
import { NotFoundError } from '@quillon/error-types/NotFoundError'

import { answer, openAnswer } from '../core/answer'
import { listAnswer } from '../core/list'
import { number } from '../core/query'
import { apiHostOf } from '../core/session'
import { withPicture } from '../core/withPicture'
import type { Agency } from '../core/World'

/**
 * Terms of the app as a whole, also given when a request for terms names no organisation.
 */
const appTerms = {
  termsOfUseUrl: 'https://example.org/app/terms',
  privacyPolicyUrl: 'https://example.org/app/privacy',
}

/**
 * Renames the organisation's termsUrl to the termsOfUseUrl that the app reads, and turns a missing
 * address into an empty text so that both fields are there.
 */
const termsOf = ({ organization: { termsUrl, privacyPolicyUrl } }: Agency) => ({
  termsOfUseUrl: termsUrl ?? '',
  privacyPolicyUrl: privacyPolicyUrl ?? '',
})

/** What the app asks before and just after someone signs in. */
export const start = [
  openAnswer('GET /global/mobileApps/:id', {
    reply({ world, params, origin }): GlobalMobileApp {
      // The world has just one mobile app, so any other id is not found.
      if (params.id !== world.mobileAppId) throw new NotFoundError('mobileApp')
      return {
        id: world.mobileAppId,
        terms: appTerms,
        linkedOrganizations: world.agencies.map((agency) => {
          const { id, name, logoUrl, phoneNumber, defaultCountry, featureFlags } =
            agency.organization
          // Takes the test login's name and password out, because the other sign-in settings are
          // spread into an answer that anyone can read before signing in. A new secret among these
          // settings has to be taken out here as well.
          const { testLogin, ...signIn } = agency.signIn
          return {
            id,
            name,
            apiHost: apiHostOf(agency, origin),
            logoUrl,
            phoneNumber,
            defaultCountry,
            featureFlags,
            ...termsOf(agency),
            ...signIn,
          }
        }),
      }
    },
  }),

  openAnswer('GET /supportedClients/:type', {
    reply({ world, params }) {
      // The type is free text from the path, so it is checked against the known clients; each
      // known one gets the same minimum version.
      if (!z.enum(ClientType).safeParse(params.type).success) throw new NotFoundError('other')
      return { minVersion: world.minVersion }
    },
  }),

  openAnswer('GET /public/terms', {
    query: { organizationId: z.uuid().optional(), mobileAppId: z.uuid().optional() },
    reply: ({ world, query }) =>
      query.organizationId ? termsOf(world.agency(query.organizationId)) : appTerms,
  }),

  answer('GET /announcements/active', {
    query: { latitude: number.optional(), longitude: number.optional() },
    reply: ({ agency, origin }): { announcements: Announcement[] } => ({
      announcements: agency.announcements
        .where({ status: 'enabled' })
        .map((announcement) => withPicture(announcement, origin)),
    }),
  }),

  listAnswer('GET /riderOnboardingFlow', { rows: ({ agency }) => agency.onboardingFlows.all }),

  answer('GET /customSchemas/nativeObjectExtensions', {
    // Turns each kind of record into a group with its fields. For an organisation with id 7,
    // driver becomes { fieldGroupId: '7-driver', fields: [] }. The empty lists are spread last, so
    // they replace custom fields under the same names.
    reply: ({ agency }) =>
      Object.fromEntries(
        // Nothing is asked of the other kinds of record.
        Object.entries({ ...agency.customFields, driver: [], vehicle: [], service: [] }).map(
          ([object, fields]) => [
            object,
            { fieldGroupId: `${agency.organization.id}-${object}`, fields },
          ],
        ),
      ),
  }),
]
