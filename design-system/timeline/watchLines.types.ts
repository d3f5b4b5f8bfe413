import type { TextProps } from 'react-native'

/** Tells how wide each line of a text is that is drawn with these properties. */
export type WatchLines = (
  onLines: (widths: number[]) => void,
) => Pick<TextProps, 'onLayout' | 'onTextLayout'>
