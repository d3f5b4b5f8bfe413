/* eslint-disable @typescript-eslint/no-require-imports -- font files are assets, which only `require` gives */
import type { FontFile } from '@/device/fonts/types'

/** Every weight of the letters in one small file each, of which a browser fetches what it draws. */
const inter = [
  {
    file: require('@fontsource-variable/inter/files/inter-latin-wght-normal.woff2'),
    letters:
      'U+0000-00FF,U+0131,U+0152-0153,U+02BB-02BC,U+02C6,U+02DA,U+02DC,U+0304,U+0308,U+0329,U+2000-206F,U+20AC,U+2122,U+2191,U+2193,U+2212,U+2215,U+FEFF,U+FFFD',
  },
  {
    file: require('@fontsource-variable/inter/files/inter-latin-ext-wght-normal.woff2'),
    letters:
      'U+0100-02BA,U+02BD-02C5,U+02C7-02CC,U+02CE-02D7,U+02DD-02FF,U+0304,U+0308,U+0329,U+1D00-1DBF,U+1E00-1E9F,U+1EF2-1EFF,U+2020,U+20A0-20AB,U+20AD-20C4,U+2113,U+2C60-2C7F,U+A720-A7FF',
  },
  {
    file: require('@fontsource-variable/inter/files/inter-vietnamese-wght-normal.woff2'),
    letters:
      'U+0102-0103,U+0110-0111,U+0128-0129,U+0168-0169,U+01A0-01A1,U+01AF-01B0,U+0300-0301,U+0303-0304,U+0308-0309,U+0323,U+0329,U+1EA0-1EF9,U+20AB',
  },
  {
    file: require('@fontsource-variable/inter/files/inter-cyrillic-wght-normal.woff2'),
    letters: 'U+0301,U+0400-045F,U+0490-0491,U+04B0-04B1,U+2116',
  },
  {
    file: require('@fontsource-variable/inter/files/inter-greek-wght-normal.woff2'),
    letters: 'U+0370-0377,U+037A-037F,U+0384-038A,U+038C,U+038E-03A1,U+03A3-03FF',
  },
]

/** A family draws the weight in its name, whatever other weight a style asks for. */
const weights = ['400', '500', '600', '700']

export const textFonts: readonly FontFile[] = [
  ...weights.flatMap((weight) =>
    inter.map((part) => ({ family: `Inter-${weight}`, weight, ...part })),
  ),
  {
    family: 'DINCondensed-Bold',
    file: require('@expo-google-fonts/barlow-condensed/700Bold/BarlowCondensed_700Bold.ttf'),
    isRare: true,
  },
]
