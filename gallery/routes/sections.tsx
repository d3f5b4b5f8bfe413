/*
 * Shows a large-title list split into four sections, each with a heading above rows that can be
 * pressed.
 */
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { LargeTitleScrollSectionList } from '@/design-system/scroll-screens/LargeTitleScrollSectionList'
import { Text } from '@/design-system/text/Text'

/**
 * The rows need a handler, but pressing one leads nowhere.
 */
const press = () => undefined

/**
 * The row text is also its key, so it should be unique across the sections and not just within
 * one. The fourteen texts here all differ.
 */
const sections = [
  { title: 'Trips', data: ['My trips', 'Recurring trips', 'Favourites'] },
  { title: 'Payments', data: ['Wallet', 'Tickets', 'Passes', 'Promotions'] },
  { title: 'Account', data: ['Profile', 'Notifications', 'Trip preferences', 'Groups'] },
  { title: 'Help', data: ['Rider guide', 'Questions and answers', 'Call your agency'] },
]

export default function Sections() {
  return (
    <LargeTitleScrollSectionList
      title="A list in sections"
      isDismissible
      largeTitleStyle={{ paddingHorizontal: 16 }}
      sections={sections}
      keyExtractor={(row) => row}
      renderSectionHeader={({ section }) => (
        <Text role="heading" aria-level={2} variant="headingXXSmall" p16>
          {section.title}
        </Text>
      )}
      renderItem={({ item }) => <ListItemButton title={item} onPress={press} />}
    />
  )
}
