import { VisuallyHidden } from './VisuallyHidden'
import { Heading } from '../text/Heading'

/** Names a screen that shows no title, such as the map, to those who can't see what it is. */
export const ScreenNameHint = ({ name }: { name: string }) => (
  <VisuallyHidden>
    <Heading>{name}</Heading>
  </VisuallyHidden>
)
