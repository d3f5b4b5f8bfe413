export { RedirectRoute as default } from '@/app-start/RedirectRoute'
