export { FleetIcon } from './FleetIcon'
