import { Observer } from 'mobx-react-lite'
import { useEffect, useState, type ComponentType } from 'react'
import { z } from 'zod'

import type { FeatureFlag } from '@quillon/feature-flags/FeatureFlag'

import { routeBack, routeDismiss } from '@/app-core/routing/navigation'
import type { RouteDefinition } from '@/app-core/routing/RouteDefinition'
import { useRouteParams } from '@/app-core/routing/useRouteParams'
import { AuthenticatorHelper } from '@/app-core/session/AuthenticatorHelper'
import { lateTexts } from '@/locales'

import { ScreenBoundary } from './ScreenBoundary'
import { AccessibleScreen } from '../accessibility/AccessibleScreen'

const noParameters = z.object({})

/** Pages of their own; every other screen lies over the one that opened it. */
const pages = ['map', 'signIn', 'developer']
/** Closed as modals are; every other screen is left by going back. */
const dismissed = ['modals', 'payments']

export type RouteScreenOptions = {
  name?: string
  asModal?: boolean
  /** Without it the organisation doesn't offer the screen. */
  feature?: FeatureFlag
  /** For a screen behind two routes: whether it can be closed rather than left. */
  props?: { asModal: boolean }
}

/**
 * The component of a route file: the screen with its parameters read. When they don't parse, a
 * screen that can do without them opens without any, and every other one closes unseen.
 */
export function routeScreen<Params extends object>(
  { name: routeName, area = 'account', schema, goesOn }: RouteDefinition<string, z.ZodType<Params>>,
  Screen: ComponentType<Params>,
  { name, asModal = !pages.includes(area), feature, props }: RouteScreenOptions = {},
) {
  const parameters = schema ?? (noParameters as unknown as z.ZodType<Params>)
  const withoutAny = parameters.safeParse({}).data
  const leave = dismissed.includes(area) ? () => routeDismiss() : routeBack

  function RouteScreen() {
    // Read once: after a sign-out no organisation offers it, and the sign-out closes the screen
    // anyway.
    const [isOffered] = useState(() => !feature || AuthenticatorHelper.hasFeatureFlag(feature))
    const params = useRouteParams(parameters) ?? withoutAny
    const canOpen = isOffered && params !== undefined
    useEffect(() => {
      if (!canOpen) leave()
    }, [canOpen])

    return canOpen ? (
      <AccessibleScreen
        key={goesOn ? undefined : JSON.stringify(params)}
        name={name}
        asModal={asModal}
      >
        <ScreenBoundary hasBackButton={area !== 'map'}>
          <Observer>
            {() => {
              lateTexts.reportObserved()
              return <Screen {...props} {...params} />
            }}
          </Observer>
        </ScreenBoundary>
      </AccessibleScreen>
    ) : null
  }
  RouteScreen.displayName = routeName
  return RouteScreen
}
