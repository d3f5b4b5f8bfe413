import { Redirect } from 'expo-router'

import { VerifyScreen } from './VerifyScreen'
import { useAuthScreen } from '../AuthScreenProvider'

/** There is nothing to verify before a code has been asked for. */
export function VerifyStep() {
  const { data, organization } = useAuthScreen()
  if (data?.inputValue) return <VerifyScreen data={data} organization={organization} />
  return <Redirect href={data?.isSsoVerification ? '/auth/phone-number' : '/auth'} />
}
