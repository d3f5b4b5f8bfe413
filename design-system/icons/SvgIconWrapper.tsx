/*
 * Draws the picture that belongs to an icon, at a size that is checked first. Pictures found in
 * the pins are there at once; others come through RarePicture, which loads on first use. Both ways
 * use the same draw function, so colours, size and remaining props act alike. While a picture
 * loads, an empty view of the same size and style keeps its place.
 */
import { lazy, Suspense } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

import { delay } from '@quillon/time/delay'

import { SvgPicture } from '@/device/svg-picture'

import { toSvg, type Picture } from './pictures/picture'
import { pins } from './pictures/pins'
import { svgIconNames, type SvgIcon } from './SvgIcon'
import { validateDimensions } from './validateDimensions'

/** Card logos and illustrations are long, and few screens show them. They come after an outage, too. */
const load = (): Promise<typeof import('./RarePicture')> =>
  import('./RarePicture').catch(() => delay(5000).then(load))

/**
 * React keeps a rejected lazy component rejected for good, so a failed import is retried within
 * load and not passed on.
 */
const RarePicture = lazy(async () => ({ default: (await load()).RarePicture }))

export type SvgIconWrapperProps = {
  icon: SvgIcon
  heightFixed?: number
  widthFixed?: number
  /** Of the parent, 0 to 100. */
  heightPercentage?: number
  widthPercentage?: number
  color?: string
  fill?: string
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** A picture in several colours, unseen by screen readers. */
export function SvgIconWrapper({
  icon,
  heightFixed,
  widthFixed,
  heightPercentage,
  widthPercentage,
  color,
  fill,
  ...rest
}: SvgIconWrapperProps) {
  const size = validateDimensions(heightFixed, widthFixed, heightPercentage, widthPercentage)
  const name = svgIconNames[icon]
  // An icon without a name draws nothing, but wrong sizes have thrown by then.
  if (!name) return null

  const draw = (picture: Picture) => (
    <SvgPicture svg={toSvg(picture, { color, fill })} {...size} {...rest} />
  )
  if (name in pins) return draw(pins[name as keyof typeof pins])
  return (
    <Suspense fallback={<View style={[size, rest.style]} />}>
      <RarePicture name={name} draw={draw} />
    </Suspense>
  )
}
