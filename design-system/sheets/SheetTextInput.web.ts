/** Browsers scroll to the input by themselves. */
export { TextInput as SheetTextInput } from 'react-native'
