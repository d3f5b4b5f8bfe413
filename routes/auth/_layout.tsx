export { AuthLayout as default } from '@/app-screens/auth'
