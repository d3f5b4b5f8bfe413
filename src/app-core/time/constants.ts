import { MINUTE } from '@quillon/time/units'

export { dateFormat as DATE_FORMAT } from '@quillon/time/formats'
export { HOUR, MINUTE } from '@quillon/time/units'

export const MINUTE_IN_MS = MINUTE * 1000
