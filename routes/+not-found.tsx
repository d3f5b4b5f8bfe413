export { NotFound as default } from '@/app-start/NotFound'
