import { installWebGeolocationPolyfill } from 'expo-location'

/** Libraries may ask for the position as they would in a browser. */
export const installPositionInterface = () => installWebGeolocationPolyfill()
