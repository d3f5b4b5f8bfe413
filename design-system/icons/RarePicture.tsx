import type { ReactNode } from 'react'

import { illustrations } from './pictures/illustrations'
import { marks } from './pictures/marks'
import type { Picture } from './pictures/picture'
import type { SvgIconName } from './SvgIcon'

const pictures: Partial<Record<SvgIconName, Picture>> = { ...marks, ...illustrations }

type Props = { name: SvgIconName; draw: (picture: Picture) => ReactNode }

export function RarePicture({ name, draw }: Props) {
  const picture = pictures[name]
  return picture ? draw(picture) : null
}
