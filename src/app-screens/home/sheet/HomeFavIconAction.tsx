import type { EnumValue } from '@quillon/schema/defineEnum'

import type { GlyphIcon } from '@/design-system/icons/GlyphIconWrapper'
import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { IconCircle } from '@/design-system/icons/IconCircle'
import { ListItemButton, type ListItemButtonProps } from '@/design-system/rows/ListItemButton'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

export const CardIconActionStyle = { Circle: 'circle', Regular: 'regular' } as const
export type CardIconActionStyle = EnumValue<typeof CardIconActionStyle>

type Props = Pick<
  ListItemButtonProps,
  'id' | 'subtitle' | 'accessibilityHint' | 'onPress' | 'testID' | 'isDisabled' | 'titleMaxLines'
> & {
  title: string
  icon?: GlyphIcon
  iconStyle?: CardIconActionStyle
  containerStyle?: ListItemButtonProps['buttonStyle']
}

/** A row of the home sheet that leads to a place. */
export const HomeFavIconAction = ({
  title,
  icon = 'star',
  iconStyle = CardIconActionStyle.Regular,
  containerStyle,
  ...rest
}: Props) => (
  <ListItemButton
    {...rest}
    title={title}
    aria-label={title}
    buttonStyle={containerStyle}
    leftSlot={
      iconStyle === CardIconActionStyle.Circle ? (
        <IconCircle
          icon={icon}
          size={32}
          innerIconSize={16}
          backgroundColor={ThemeColors.interactivePrimary}
        />
      ) : (
        <GlyphIconWrapper icon={icon} size={20} color={ThemeColors.contentPrimary} />
      )
    }
  />
)
