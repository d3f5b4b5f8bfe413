/*
 * Fills a large-title list with sixty generated stops and leaves it in its loading state, to show
 * scrolling and the loading look together.
 */
import { ListItem } from '@/design-system/rows/ListItem'
import { LargeTitleScrollFlatList } from '@/design-system/scroll-screens/LargeTitleScrollFlatList'

/**
 * Runs from "Stop 1" to "Stop 60". The texts are distinct, which lets keyExtractor use them as
 * keys.
 */
const stops = Array.from({ length: 60 }, (_, index) => `Stop ${index + 1}`)

export default function List() {
  return (
    <LargeTitleScrollFlatList
      title="A long list"
      isDismissible
      showCloseButton
      isLoading
      largeTitleStyle={{ paddingHorizontal: 16 }}
      data={stops}
      keyExtractor={(stop) => stop}
      renderItem={({ item }) => <ListItem title={item} />}
    />
  )
}
