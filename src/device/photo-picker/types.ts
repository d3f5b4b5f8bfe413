import type { EnumValue } from '@quillon/schema/defineEnum'

export const PhotoSource = { Camera: 'camera', Library: 'library' } as const
export type PhotoSource = EnumValue<typeof PhotoSource>

export type PhotoPicker = {
  /** Asks the rider when they haven't decided yet. */
  requestPermission: (source: PhotoSource) => Promise<boolean>
  /** One square picture, or null when the rider takes none. */
  pick: (source: PhotoSource) => Promise<{ uri: string } | null>
}
