export { MapLayoutHeaderContainer } from './header/MapLayoutHeaderContainer'
export { HomeScreen } from './HomeScreen'
export { DelayedScreenReaderView } from './strip/DelayedScreenReaderView'
