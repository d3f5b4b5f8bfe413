import { StyleSheet } from 'react-native'

import { Button, type ButtonProps } from './Button'
import { ButtonText } from './ButtonText'

export type ButtonWithSubtitleProps = Omit<ButtonProps, 'text' | 'children'> & {
  title: string
  subtitle?: string
}

/** A button that says in a second line what it is about, such as the total cost. */
export const ButtonWithSubtitle = ({
  title,
  subtitle,
  size,
  variant,
  textContainerStyles,
  ...rest
}: ButtonWithSubtitleProps) => (
  <Button
    {...rest}
    size={size}
    variant={variant}
    textContainerStyles={[styles.column, textContainerStyles]}
  >
    <ButtonText variant={variant} size={size} textCenter>
      {title}
    </ButtonText>
    {subtitle ? (
      <ButtonText variant={variant} size="small" textCenter>
        {subtitle}
      </ButtonText>
    ) : null}
  </Button>
)

const styles = StyleSheet.create({ column: { flexDirection: 'column', alignItems: 'center' } })
