import { ListItemEnteringAnimation } from '@/design-system/motion/listAnimations'
import { areMarkersPictures } from '@/device/map-view/areMarkersPictures'

/** Where markers are drawn once as pictures, one that starts to fade in would stay invisible. */
export const MarkerEnteringAnimation = areMarkersPictures ? undefined : ListItemEnteringAnimation
