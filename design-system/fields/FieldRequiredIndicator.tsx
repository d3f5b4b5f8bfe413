/*
 * Draws a required field's star, which screen readers skip.
 */
import { Text } from '../text/Text'

export const FieldRequiredIndicator = () => (
  <Text aria-hidden variant="negative" pl6>
    *
  </Text>
)
