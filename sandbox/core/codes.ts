import { UnauthorizedError } from '@quillon/error-types/accessErrors'

import type { Agency, World } from './World'

const lifetime = 10 * 60

/** Sends a new code, which takes the place of an earlier one. */
export function sendCode(world: World, agency: Agency, to: string, appHash?: string) {
  const code = world.draws.digits(5)
  agency.codes.set(to, { code, expires: world.clock.now() + lifetime })
  const text = `${code} is your ${agency.organization.name} code.`
  // The hash lets the phone hand the code to the app by itself.
  world.send({ to, text: appHash ? `${text}\n${appHash}` : text, code })
}

/** Accepts the code once; a wrong, used or expired one is refused. */
export function redeemCode(world: World, agency: Agency, to: string, code: string) {
  const sent = agency.codes.get(to)
  if (sent?.code !== code || sent.expires <= world.clock.now()) {
    throw new UnauthorizedError('The code is wrong or has expired')
  }
  agency.codes.delete(to)
}
