import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

export const RiderAppResource = defineEnum(['riderLocation', 'reports'])
export type RiderAppResource = EnumValue<typeof RiderAppResource>

export const RIDER_APP_RESOURCE_NAME = 'riderApp'

/** Where every operation's path begins, below the host. */
export const RIDER_APP_PATH_PREFIX = `v1/${RIDER_APP_RESOURCE_NAME}`
