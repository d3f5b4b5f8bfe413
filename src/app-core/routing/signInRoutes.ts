/*
 * Defines the screens from choosing an organisation to onboarding, with the schemas for those that
 * take parameters. The organisation's details arrive as parameters of the first sign-in screen;
 * the phone number, email and verify routes are defined without a schema.
 */
import { z } from 'zod'

import { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { flag, pathInApp, text } from './parameters'
import { PlanTripStartFlowSchema } from './planTripStartFlow'
import { defineRoute } from './RouteDefinition'

export const SelectOrganizationRoute = defineRoute('SelectOrganization', '/select-organization')

/**
 * The router may hand a list over as one text. It is dropped: the sign-in takes the flags from the
 * global app's record.
 */
const featureFlags = z.union([
  z.array(z.enum(FeatureFlag)),
  text.transform((): FeatureFlag[] => []),
])

/** The linked organisation that the rider signs in to. */
export const AuthParamsSchema = z.object({
  id: text,
  name: text,
  apiHost: text,
  logoUrl: text.nullish(),
  phoneNumber: text.nullish(),
  defaultCountry: text.nullish(),
  preventNewSignups: flag,
  enableCallForVerificationCode: flag.optional(),
  enableEmailAuthentication: flag.optional(),
  privacyPolicyUrl: text,
  termsOfUseUrl: text,
  featureFlags: featureFlags.default([]),
})

export const AuthRoute = defineRoute('Auth', '/auth', AuthParamsSchema)
export const AuthPhoneNumberRoute = defineRoute('AuthPhoneNumber', '/auth/phone-number')
export const AuthEmailRoute = defineRoute('AuthEmail', '/auth/email')
export const AuthVerifyRoute = defineRoute('AuthVerify', '/auth/verify')

/**
 * Each flag stays undefined when it isn't given, so a screen can tell that from false.
 */
export const ProfileParamSchema = z.object({
  isOnboarding: flag.optional(),
  allowNotifications: flag.optional(),
})

export const AuthProfileRoute = defineRoute('AuthProfile', '/auth/profile', ProfileParamSchema)

export const OnboardingParamSchema = z.object({
  returnTo: pathInApp.optional(),
  flow: PlanTripStartFlowSchema.optional(),
})

/**
 * Its path belongs to the 'account' area, not to 'signIn' as those under /auth do, and is repeated
 * in the Onboarding step of PLAN_TRIP_START_FLOW_ROUTES.
 */
export const OnboardingRoute = defineRoute('Onboarding', '/onboarding', OnboardingParamSchema)
