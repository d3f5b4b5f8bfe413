import type { ViewProps } from 'react-native'

/** What riders must hear of at once, wherever they are on the screen. */
export type AlertAreaProps = ViewProps & {
  /** What it says, in one text. */
  message: string
}
