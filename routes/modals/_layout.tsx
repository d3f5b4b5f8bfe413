export { ModalsLayout as default } from '@/app-start/ModalsLayout'
