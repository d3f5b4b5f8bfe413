import { render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'

import { FormattedText } from './FormattedText'
import { Text, type TextProps } from './Text'
import { ThemeColors } from '../theme/ThemeColors'

const drawn = (props: TextProps) => {
  render(<Text {...props}>text</Text>)
  const { style, ...others } = screen.getByText('text').props
  return { ...others, ...StyleSheet.flatten(style) }
}

test.each<[string, TextProps, object]>([
  ['nothing', {}, { fontSize: 16, lineHeight: 20, fontFamily: 'Inter-500' }],
  ['the later size', { s18: true, s16: true }, { fontSize: 16 }],
  ['the later size, the other way', { s16: true, s18: true }, { fontSize: 18 }],
  ['an exact line height', { variant: 'bodyLarge' }, { lineHeight: 24.12 }],
  ['a token that is off', { s48: false }, { fontSize: 16 }],
  [
    'a colour over the variant',
    { variant: 'negative', color: 'contentSecondary' },
    { color: ThemeColors.contentSecondary },
  ],
  [
    'a style over all',
    { color: 'contentSecondary', s18: true, style: { color: 'red', fontSize: 9 } },
    { color: 'red', fontSize: 9 },
  ],
  // Asked for a weight that a family lacks, Android would draw another typeface.
  ['a bold variant', { variant: 'header' }, { fontFamily: 'Inter-700', fontWeight: 'normal' }],
  ['a semi-bold token', { w600: true }, { fontFamily: 'Inter-600', fontWeight: 'normal' }],
])('%s', (_case, props, expected) => {
  expect(drawn(props)).toMatchObject(expected)
})

test.each<[TextProps, string | undefined]>([
  [{ variant: 'header' }, 'header'],
  [{ variant: 'header', accessibilityRole: 'link' }, 'link'],
  [{ variant: 'title' }, undefined],
])('%j has the role %s', (props, role) => {
  expect(drawn(props).accessibilityRole).toBe(role)
})

test('a placeholder without a value stays as written', () => {
  render(
    <FormattedText
      text="From {{from}} to {{to}}"
      tokens={{ from: { value: 'home', wrapper: (value) => <Text testID="from">{value}</Text> } }}
    />,
  )
  expect(screen.getByTestId('from')).toHaveTextContent('home')
  expect(screen.getByText(/^From/)).toHaveTextContent('From home to {{to}}')
})
