import type { TextStyle } from 'react-native'

const steps = [0, 2, 4, 6, 8, 10, 12, 14, 16, 18, 20, 24, 26, 28, 30] as const
type Step = (typeof steps)[number]

const size = (fontSize: number, lineHeight: number): TextStyle => ({ fontSize, lineHeight })
const weight = (fontWeight: TextStyle['fontWeight']): TextStyle => ({ fontWeight })

const spacing = <Prefix extends string>(prefix: Prefix, property: keyof TextStyle) =>
  Object.fromEntries(
    steps.map((step) => [`${prefix}${step}`, { [property]: step } as TextStyle]),
  ) as Record<`${Prefix}${Step}`, TextStyle>

/** Small styles that a `Text` switches on as boolean properties. */
export const tokens = {
  flex1: { flex: 1 },
  wrap: { flexWrap: 'wrap' },
  flexShrink1: { flexShrink: 1 },
  capitalize: { textTransform: 'capitalize' },
  lower: { textTransform: 'lowercase' },
  upper: { textTransform: 'uppercase' },
  flexStart: { alignSelf: 'flex-start' },
  alignSelfCenter: { alignSelf: 'center' },
  flexEnd: { alignSelf: 'flex-end' },
  textCenter: { textAlign: 'center' },
  textLeft: { textAlign: 'left' },
  textRight: { textAlign: 'right' },
  textAlignVerticalCenter: { textAlignVertical: 'center' },

  s48: size(48, 56),
  s32: size(32, 36),
  s24: size(24, 28),
  s21: size(21, 24),
  s20: size(20, 24),
  s18: size(18, 20),
  s16: size(16, 20),
  s14: size(14, 16),
  s12: size(12, 16),

  fontBold: weight('700'),
  fontNormal: weight('normal'),
  w100: weight('100'),
  w200: weight('200'),
  w300: weight('300'),
  w400: weight('400'),
  w500: weight('500'),
  w600: weight('600'),
  w700: weight('700'),
  w800: weight('800'),
  w900: weight('900'),

  ...spacing('m', 'margin'),
  ...spacing('mh', 'marginHorizontal'),
  ...spacing('mv', 'marginVertical'),
  ...spacing('ml', 'marginLeft'),
  ...spacing('mr', 'marginRight'),
  ...spacing('mt', 'marginTop'),
  ...spacing('mb', 'marginBottom'),
  marginAuto: { margin: 'auto' },
  marginXAuto: { marginHorizontal: 'auto' },
  marginYAuto: { marginVertical: 'auto' },
  marginLeftAuto: { marginLeft: 'auto' },
  marginRightAuto: { marginRight: 'auto' },
  marginTopAuto: { marginTop: 'auto' },
  marginBottomAuto: { marginBottom: 'auto' },

  ...spacing('p', 'padding'),
  ...spacing('ph', 'paddingHorizontal'),
  ...spacing('pv', 'paddingVertical'),
  ...spacing('pl', 'paddingLeft'),
  ...spacing('pr', 'paddingRight'),
  ...spacing('pt', 'paddingTop'),
  ...spacing('pb', 'paddingBottom'),
} as const satisfies Record<string, TextStyle>

export type TextToken = keyof typeof tokens
