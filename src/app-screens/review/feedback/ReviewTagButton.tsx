import { controlRoles } from '@/design-system/accessibility/controlRoles'
import { TagButton } from '@/design-system/selection/TagButton'

type Props = { tagLabel: string; active: boolean; onPress: () => void }

/** A reason for a rating; several can hold. */
export const ReviewTagButton = ({ tagLabel, active, onPress }: Props) => (
  <TagButton
    {...controlRoles.toggleButton(active)}
    text={tagLabel}
    active={active}
    onPress={onPress}
  />
)
