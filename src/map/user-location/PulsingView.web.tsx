/** The browser takes Android's way, where the dot stands still. */
export { View as PulsingView } from 'react-native'
