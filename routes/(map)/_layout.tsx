export { MapLayout as default } from '@/app-start/MapLayout'
