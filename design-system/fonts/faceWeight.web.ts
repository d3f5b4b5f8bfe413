import { StyleSheet, type TextStyle } from 'react-native'

const weights = StyleSheet.create({
  'Inter-600': { fontWeight: '600' },
  'Inter-700': { fontWeight: '700' },
})

/**
 * The weight of a heavy family once more as a weight: letters that it lacks, such as Chinese or Hindi
 * ones, come from the browser's own fonts, which know nothing of its name.
 */
export const faceWeightOf = (fontFamily: string | undefined): TextStyle | undefined =>
  weights[fontFamily as keyof typeof weights]
