/*
 * Takes time zone and hour format from the device's first calendar.
 */
import { getCalendars } from 'expo-localization'

import type { GetDeviceClock } from './types'

export const getDeviceClock: GetDeviceClock = () => getCalendars()[0]
