export { MapLayoutHeaderContainer } from './header/MapLayoutHeaderContainer'
export { HomeScreen } from './HomeScreen'
export { DelayedScreenReaderView } from './strip/DelayedScreenReaderView'
export { NetworkErrorPill } from './strip/NetworkErrorPill'
