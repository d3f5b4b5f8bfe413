/** Whether the person asked the device for less movement. */
export { useReducedMotion } from 'react-native-reanimated'
