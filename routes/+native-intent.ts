export { redirectSystemPath } from '@/app-start/redirectSystemPath'
