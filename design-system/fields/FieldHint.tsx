import { Text } from '../text/Text'

/** Help for a field that draws its own frame. */
export const FieldHint = ({ hint, id }: { hint?: string; id?: string }) =>
  hint ? (
    <Text aria-hidden id={id} variant="secondary" s14 mb4>
      {hint}
    </Text>
  ) : null
