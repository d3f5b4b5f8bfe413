import type { ReactNode } from 'react'
import type { ImageSourcePropType, ImageStyle, StyleProp } from 'react-native'

import { defineEnum, type EnumValue } from '@quillon/schema/defineEnum'

/** The kinds of rows. */
export const SettingsListItemType = defineEnum(['action', 'list', 'organization', 'select'])
export type SettingsListItemType = EnumValue<typeof SettingsListItemType>

export type SettingsListItemData = {
  id: string
  type: SettingsListItemType
  title: string
  subTitle?: string
  /** Begins a new group. */
  withHeader?: boolean
  /** Whether a row to select is selected. */
  value?: boolean
  logo?: ImageSourcePropType
  isTestOnly?: boolean
  /** Of an action's title. */
  color?: string
  image?: ImageSourcePropType
  imageStyle?: StyleProp<ImageStyle>
  /** Stands in the image's place. */
  iconComponent?: ReactNode
  /** Before the title. */
  titleImage?: ImageSourcePropType
  titleColor?: string
}
