import { Text, type TextProps } from '../text/Text'

export type InputHintProps = TextProps & { hideHint?: boolean }

/** What stands below an input. */
export const InputHint = ({ hideHint, ...rest }: InputHintProps) =>
  hideHint ? null : <Text {...rest} />
