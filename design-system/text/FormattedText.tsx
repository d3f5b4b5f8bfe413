import { Fragment, useMemo, type ReactNode } from 'react'

import { Heading } from './Heading'
import { Text, type TextProps } from './Text'

export type TextTokenValue = {
  value: ReactNode
  /** Draws the value in a way of its own. */
  wrapper?: (value: ReactNode) => ReactNode
}

export type FormattedTextProps = Omit<TextProps, 'children' | 'ref'> & {
  /** May hold placeholders: "{{name}}". */
  text: string
  tokens: Record<string, TextTokenValue>
  isHeading?: boolean
}

const placeholder = /(\{\{\w+\}\})/

/** A text whose placeholders may be drawn as elements, such as a time in its own colour. */
export function FormattedText({ text, tokens, isHeading, ...rest }: FormattedTextProps) {
  const pieces = useMemo(() => text.split(placeholder), [text])
  const children = pieces.map((piece, index) => {
    const token = placeholder.test(piece) ? tokens[piece.slice(2, -2)] : undefined
    if (!token) return piece
    const { value, wrapper } = token
    return <Fragment key={index}>{wrapper ? wrapper(value) : value}</Fragment>
  })
  return isHeading ? <Heading {...rest}>{children}</Heading> : <Text {...rest}>{children}</Text>
}

export type FormattedTranslationTextProps = Omit<FormattedTextProps, 'text' | 'tokens'> & {
  /** An entry of the catalogue, not yet called: without values it keeps its placeholders. */
  text: () => string
  tokens?: FormattedTextProps['tokens']
}

export const FormattedTranslationText = ({
  text,
  tokens = {},
  ...rest
}: FormattedTranslationTextProps) => <FormattedText {...rest} text={text()} tokens={tokens} />
