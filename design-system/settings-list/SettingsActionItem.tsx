/*
 * Shows a title across the row and leaves the press to `SettingsRow`; `color` affects the title
 * alone and falls back to `contentPrimary`.
 */
import { SettingsRow, type SettingsRowProps } from './SettingsRow'
import { Text } from '../text/Text'
import { ThemeColors } from '../theme/ThemeColors'

export type SettingsActionItemProps = SettingsRowProps & { color?: string }

/** Does something at once. */
export const SettingsActionItem = ({
  title,
  color = ThemeColors.contentPrimary,
  ...row
}: SettingsActionItemProps) => (
  <SettingsRow {...row}>
    <Text s16 ph16 flex1 style={{ color }}>
      {title}
    </Text>
  </SettingsRow>
)
