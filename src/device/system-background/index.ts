import { setBackgroundColorAsync } from 'expo-system-ui'

/** Colours what lies behind all screens and shows while these move. */
export const setSystemBackground = (color: string) => void setBackgroundColorAsync(color)
