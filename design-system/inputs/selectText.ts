import type { TextInput } from 'react-native'

export const selectText = (input: TextInput, end: number) => input.setSelection(0, end)
