export { DeveloperMenuScreen } from './menu/DeveloperMenuScreen'
export { DeveloperMenuTouchable } from './menu/DeveloperMenuTouchable'
export { VersionFooter } from './VersionFooter'
