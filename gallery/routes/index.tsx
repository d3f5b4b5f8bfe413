/*
 * Serves as the entry screen, with a row for each gallery page and a checkbox for doubling the
 * text size. The rows come from a table of path, title and icon, and pressing one pushes its path
 * onto the router. The text size lives in a shared module and not in this component, which only
 * reads it and passes on the switch.
 */
import { router } from 'expo-router'

import { AccessibleScreen } from '@/design-system/accessibility/AccessibleScreen'
import { GlyphIconWrapper, type GlyphName } from '@/design-system/icons/GlyphIconWrapper'
import { ListItemButton } from '@/design-system/rows/ListItemButton'
import { ListItemCheckbox } from '@/design-system/rows/ListItemCheckbox'
import { LargeTitleScrollView } from '@/design-system/scroll-screens/LargeTitleScrollView'

import { isTextLarge, switchTextSize } from '../parts/textSize'

/**
 * The path is both the React key and the route, so it must be unique and match a route's name:
 * 'map-sheet' is pushed as '/map-sheet'. Icons may repeat, as 'ballot' does. The order here is the
 * order on screen.
 */
const pages: [path: string, title: string, icon: GlyphName][] = [
  ['text', 'Texts', 'pen'],
  ['colors', 'Colours', 'star'],
  ['icons', 'Icons and pictures', 'globe'],
  ['buttons', 'Buttons', 'bolt'],
  ['rows', 'Rows', 'ballot'],
  ['choices', 'Choices', 'circle-check'],
  ['inputs', 'Inputs', 'edit'],
  ['selects', 'Selects and sheets', 'sort-alt'],
  ['map-sheet', 'Over a map', 'map'],
  ['counters', 'Counters', 'plus'],
  ['placeholders', 'Placeholders', 'clock'],
  ['fields', 'Fields', 'phone'],
  ['form', 'A form', 'ballot'],
  ['people', 'People and live times', 'users'],
  ['trips', 'Trips', 'car-side'],
  ['settings', 'Older settings', 'gear'],
  ['headers', 'Headers', 'up'],
  ['states', 'States of a screen', 'rotate-right'],
  ['messages', 'Alerts and confirmations', 'comment'],
  ['list', 'A long list', 'sliders'],
  ['sections', 'A list in sections', 'folder-open'],
]

/** Every component in its states. */
export default function Index() {
  // The checkbox takes its state from isTextLarge() at each render, so there is no local copy to
  // keep in step.
  return (
    <AccessibleScreen>
      <LargeTitleScrollView title="Components">
        <ListItemCheckbox
          title="Text at twice its size"
          selected={isTextLarge()}
          onChange={switchTextSize}
        />
        {pages.map(([path, title, icon]) => (
          <ListItemButton
            key={path}
            title={title}
            leftSlot={<GlyphIconWrapper icon={icon} size={20} />}
            rightSlot={<GlyphIconWrapper icon="chevron-right" size={14} />}
            accessibilityRole="link"
            onPress={() => router.push(`/${path}`)}
          />
        ))}
      </LargeTitleScrollView>
    </AccessibleScreen>
  )
}
