export { VersionFooter } from './VersionFooter'
