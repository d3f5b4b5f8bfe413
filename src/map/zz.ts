import { AuthScreen } from '@/app-screens/auth'
export const x = AuthScreen
