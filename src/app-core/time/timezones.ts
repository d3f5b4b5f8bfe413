import { Language } from '@quillon/localization/languages'
import { moment } from '@quillon/time/moment'

import { getDeviceClock } from '@/device/clock'
import { LanguageHelper } from '@/locales/LanguageHelper'

import { AuthenticatorHelper } from '../session/AuthenticatorHelper'

/** A moment as Unix seconds, or as a value of the date library. */
export type TimeValue = number | Date | moment.Moment

export const toMoment = (value: TimeValue) =>
  typeof value === 'number' ? moment.unix(value) : moment(value)

/** The date library would take a zone that it doesn't know for UTC. */
const known = (zone: string | null | undefined) => (zone && moment.tz.zone(zone) ? zone : undefined)

export const getOrganizationZone = () => known(AuthenticatorHelper.organization?.timezone)

type Timezones = {
  /** The zone to show times in. */
  default: string
  organization?: string
  device?: string
  /** Says which zone a time is in, when the rider's own clock would tell another one. */
  displayAbbr: string
}

export function getTimezones(value: TimeValue = moment()): Timezones {
  const organization = getOrganizationZone()
  const device = known(getDeviceClock().timeZone)
  const abbreviationIn = (zone?: string) => zone && toMoment(value).tz(zone).zoneAbbr()
  const abbreviation = abbreviationIn(organization)
  const isNeeded =
    abbreviation !== undefined &&
    abbreviation !== abbreviationIn(device) &&
    LanguageHelper.getCurrentLanguageCode() !== Language.Japanese
  return {
    default: organization ?? device ?? moment.tz.guess(),
    organization,
    device,
    displayAbbr: isNeeded ? `(${abbreviation})` : '',
  }
}

/** The moment on the clock that times are shown by. */
export const inDisplayZone = (value: TimeValue) => toMoment(value).tz(getTimezones(value).default)
