export { RootLayout as default } from '@/app-start/RootLayout'
