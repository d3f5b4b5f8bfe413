import { Text, type TextProps } from './Text'

/** Names a part of a screen, below the screen's own `Heading`. */
export const SectionHeading = (props: TextProps) => (
  <Text variant="headingXXSmall" accessibilityRole="header" aria-level={2} {...props} />
)
