import { OsType, platformKind } from '@/device/platform-kind'

export const getPolylineStrokeWidth = () => (platformKind === OsType.Android ? 4 : 3)
