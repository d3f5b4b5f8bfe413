import type { TextInput } from 'react-native'

export const selectText = (input: TextInput, _end: number) =>
  (input as unknown as HTMLInputElement).select()
