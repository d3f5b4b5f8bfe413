import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

import { OsType, platformKind } from '@/device/platform-kind'
import { useLocationHeadingWatcher } from '@/map/location/useLocationHeadingWatcher'
import { useSensorHeadingWatcher } from '@/map/location/useSensorHeadingWatcher'

/** The compass alone, or carried on by the rotation sensor. */
export const HeadingSource = defineEnum(['location', 'sensor'])
export type HeadingSource = EnumValue<typeof HeadingSource>

const ownSource = platformKind === OsType.Android ? HeadingSource.Sensor : HeadingSource.Location

type Options = { headingSource?: HeadingSource; enableWatching?: boolean }

export function usePlatformHeadingWatcher({
  headingSource = ownSource,
  enableWatching = true,
}: Options = {}) {
  const isSensor = headingSource === HeadingSource.Sensor
  const bySensor = useSensorHeadingWatcher({ enableWatching: enableWatching && isSensor })
  const byCompass = useLocationHeadingWatcher({ enableWatching: enableWatching && !isSensor })
  return isSensor ? bySensor : byCompass
}
