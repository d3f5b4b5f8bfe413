import { ListItemEnteringAnimation } from '@/design-system/motion/listAnimations'
import { areMarkersPictures } from '@/device/map-view/areMarkersPictures'

/** A picture of a body that is only about to fade in would show nothing, for good. */
export const MarkerEnteringAnimation = areMarkersPictures ? undefined : ListItemEnteringAnimation
