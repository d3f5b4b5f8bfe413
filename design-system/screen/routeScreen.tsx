import { useEffect, type ComponentType } from 'react'
import { z } from 'zod'

import { routeBack, routeDismiss } from '@/app-core/routing/navigation'
import type { RouteDefinition } from '@/app-core/routing/RouteDefinition'
import { useRouteParams } from '@/app-core/routing/useRouteParams'

import { AccessibleScreen } from '../accessibility/AccessibleScreen'

const noParameters = z.object({})

/** Pages of their own; every other screen lies over the one that opened it. */
const isPage = (path: string) => /^\/(\(map\)|select-organization|auth|dev)(\/|$)/.test(path)
const isInModalStack = (path: string) => /^\/(modals|payments)(\/|$)/.test(path)

type Options = { name?: string; asModal?: boolean }

/**
 * The component of a route file: the screen with its parameters read. When they don't parse, a
 * screen that can do without them opens without any, and every other one closes unseen.
 */
export function routeScreen<Params extends object>(
  { name: routeName, path, schema }: RouteDefinition<string, z.ZodType<Params>>,
  Screen: ComponentType<Params>,
  { name, asModal = !isPage(path) }: Options = {},
) {
  const parameters = schema ?? (noParameters as unknown as z.ZodType<Params>)
  const withoutAny = parameters.safeParse({}).data
  const leave = isInModalStack(path) ? () => routeDismiss() : routeBack

  function RouteScreen() {
    const params = useRouteParams(parameters) ?? withoutAny
    const isMissing = !params
    useEffect(() => {
      if (isMissing) leave()
    }, [isMissing])

    return params ? (
      <AccessibleScreen name={name} asModal={asModal}>
        <Screen {...params} />
      </AccessibleScreen>
    ) : null
  }
  RouteScreen.displayName = routeName
  return RouteScreen
}
