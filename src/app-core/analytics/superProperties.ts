import PlatformConstants from 'expo-constants'
import { Dimensions } from 'react-native'

import { hardware } from '@/device/hardware'
import { installedApp } from '@/device/installed-app'
import { platformKind } from '@/device/platform-kind'

export type Properties = Record<string, unknown>

/** What every event tells of the app and the device. */
export function getSuperProperties(token: string): Properties {
  const { expoConfig: app, appOwnership } = PlatformConstants
  return {
    token,
    app_id: app?.slug,
    app_name: app?.name,
    app_native_version_string: app?.version,
    app_native_build_number: app?.android?.versionCode,
    app_ownership: appOwnership ?? 'standalone',
    device_name: hardware.deviceName,
    os_version: installedApp.osVersion,
    platform: platformKind,
    brand: hardware.brand,
    model_id: hardware.modelId,
    model_name: hardware.modelName,
  }
}

export function getScreenProperties(): Properties {
  const { width, height } = Dimensions.get('window')
  return { screen_width: width, screen_height: height, screen_size: `${width}x${height}` }
}
