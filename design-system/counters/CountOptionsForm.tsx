import { useState, type ReactElement, type ReactNode } from 'react'
import { View } from 'react-native'

import { Counter } from './Counter'
import { countOptionsFormStyles as styles } from './countOptionsFormStyles'
import { countsOf, maximumOf, type ItemCount } from './itemCounts'
import { Button } from '../buttons/Button'
import { GlyphIconWrapper, type GlyphIcon } from '../icons/GlyphIconWrapper'
import { useSafeAreaInsetsWithDefault } from '../layout/useSafeAreaInsetsWithDefault'
import { ListItem } from '../rows/ListItem'
import { LargeTitleScrollFlatList } from '../scroll-screens/LargeTitleScrollFlatList'
import { Text } from '../text/Text'

export type CountOptionsFormProps<Type extends string> = {
  itemTypes: readonly Type[]
  items: readonly ItemCount<Type>[]
  /** Of all types together. */
  maxItems?: number
  title: string
  subHeader?: string
  buttonText: string
  getItemLabel: (type: Type) => string
  getItemDescription?: (type: Type) => string | undefined
  getItemIcon?: (type: Type) => GlyphIcon | undefined
  onPressCounter?: (type: Type, count: number) => void
  isUpdating?: boolean
  ListHeaderComponent?: ReactNode
  ListEmptyComponent?: ReactElement
  /** Gets the types that are wanted at all. */
  onSubmit: (counts: ItemCount<Type>[]) => void
}

/** A screen that asks how many of each: riders by type, or what they need on board. */
export function CountOptionsForm<Type extends string>({
  itemTypes,
  items,
  maxItems,
  title,
  subHeader,
  buttonText,
  getItemLabel,
  getItemDescription,
  getItemIcon,
  onPressCounter,
  isUpdating = false,
  ListHeaderComponent,
  ListEmptyComponent,
  onSubmit,
}: CountOptionsFormProps<Type>) {
  const { bottom } = useSafeAreaInsetsWithDefault()
  const [counts, setCounts] = useState(() => countsOf(itemTypes, items))

  // Only other content starts afresh: owners often hand in new lists that say the same.
  const source = JSON.stringify([itemTypes, items])
  const [startedFrom, setStartedFrom] = useState(source)
  if (source !== startedFrom) {
    setStartedFrom(source)
    setCounts(countsOf(itemTypes, items))
  }

  const change = (type: Type, count: number) => {
    setCounts((before) => before.map((item) => (item.type === type ? { type, count } : item)))
    onPressCounter?.(type, count)
  }

  const renderItem = ({ item: { type, count } }: { item: ItemCount<Type> }) => {
    const max = maximumOf(count, counts, maxItems)
    const icon = getItemIcon?.(type)
    return (
      <ListItem
        title={getItemLabel(type)}
        subtitle={getItemDescription?.(type)}
        leftSlot={icon && <GlyphIconWrapper icon={icon} size={20} />}
        rightSlot={
          <Counter
            itemLabel={getItemLabel(type)}
            value={count}
            config={{ min: 0, max }}
            disableDecrement={count <= 0}
            disableIncrement={count >= max}
            onChange={(next) => change(type, next)}
          />
        }
        style={styles.listItem}
      />
    )
  }

  return (
    <View style={[styles.container, { paddingBottom: bottom }]}>
      <LargeTitleScrollFlatList
        title={title}
        isDismissible
        data={counts}
        keyExtractor={({ type }) => type}
        renderItem={renderItem}
        contentContainerStyle={styles.contentContainer}
        ListHeaderComponent={
          ListHeaderComponent ??
          (subHeader ? (
            <Text variant="bodyMedium" style={styles.subHeader}>
              {subHeader}
            </Text>
          ) : null)
        }
        ListEmptyComponent={ListEmptyComponent}
      />
      <View style={styles.button}>
        <Button
          text={buttonText}
          isLoading={isUpdating}
          onPress={() => onSubmit(counts.filter(({ count }) => count > 0))}
        />
      </View>
    </View>
  )
}
