import { Stack } from 'expo-router'

import { slideFromRight } from '@/design-system/screen/stackOptions'

export default function TripsLayout() {
  return <Stack screenOptions={slideFromRight} />
}
