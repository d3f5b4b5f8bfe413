import type { TextStyle } from 'react-native'

/** Phones know a registered family's weight, and may draw another font when they are told it. */
export const faceWeightOf = (_fontFamily: string | undefined): TextStyle | undefined => undefined
