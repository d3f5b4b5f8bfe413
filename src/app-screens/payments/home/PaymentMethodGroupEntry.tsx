import { StyleSheet } from 'react-native'

import { GlyphIconWrapper } from '@/design-system/icons/GlyphIconWrapper'
import { AnimatedRow, ListItemEnteringAnimation } from '@/design-system/motion/listAnimations'
import { ListItem } from '@/design-system/rows/ListItem'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { Spinner } from '@/design-system/states/Spinner'
import { ThemeColors } from '@/design-system/theme/ThemeColors'

import type { PaymentSectionItem } from './paymentSectionItems'

type Props = { item: PaymentSectionItem; isFirst: boolean; isLast: boolean }

/** A row of a section, whose rows form one card. */
export function PaymentMethodGroupEntry({ item, isFirst, isLast }: Props) {
  const { id, title, description, icon, onPress, isAddition, isLoading = false } = item
  const color = isAddition ? ThemeColors.accentBluePrimary : ThemeColors.contentPrimary
  const row = {
    title,
    subtitle: description,
    titleStyle: { color },
    leftSlot: isLoading ? (
      <Spinner />
    ) : (
      <GlyphIconWrapper icon={icon} size={20} color={color} scaleWithFont />
    ),
  }
  return (
    <AnimatedRow
      entering={ListItemEnteringAnimation}
      style={[styles.row, isFirst && styles.first, isLast && styles.last]}
    >
      {onPress ? (
        <ListItemButton
          {...row}
          id={`payment-method-${id}`}
          isDisabled={isLoading}
          aria-busy={isLoading}
          onPress={onPress}
          rightSlot={
            !isAddition && (
              <GlyphIconWrapper
                icon="chevron-right"
                size={16}
                color={ThemeColors.contentSecondary}
              />
            )
          }
        />
      ) : (
        <ListItem {...row} />
      )}
    </AnimatedRow>
  )
}

const styles = StyleSheet.create({
  row: {
    marginHorizontal: 16,
    overflow: 'hidden',
    backgroundColor: ThemeColors.backgroundPrimary,
  },
  first: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  last: { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 },
})
