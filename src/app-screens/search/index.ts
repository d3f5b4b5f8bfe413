export { LocationSelectorView } from './selector/LocationSelectorView'
