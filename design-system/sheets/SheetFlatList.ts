import { BottomSheetFlatList } from '@gorhom/bottom-sheet'
import type { FlatList } from 'react-native'

/** A list that shares the finger's movement with its bottom sheet. */
export const SheetFlatList = BottomSheetFlatList as unknown as typeof FlatList
