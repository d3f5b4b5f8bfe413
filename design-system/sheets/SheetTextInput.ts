import { BottomSheetTextInput } from '@gorhom/bottom-sheet'
import type { TextInput } from 'react-native'

/** A text input that its bottom sheet makes room for when the keyboard comes. */
export const SheetTextInput = BottomSheetTextInput as unknown as typeof TextInput
