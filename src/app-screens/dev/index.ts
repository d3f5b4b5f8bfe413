export { DeveloperMenuTouchable } from './menu/DeveloperMenuTouchable'
