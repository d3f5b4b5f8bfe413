/** Browsers bring into view by themselves what is typed into. */
export { View as AboveKeyboard } from 'react-native'
