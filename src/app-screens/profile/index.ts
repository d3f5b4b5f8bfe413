export { ProfileEditScreen } from './ProfileEditScreen'
export { ProfileStep } from './ProfileStep'
