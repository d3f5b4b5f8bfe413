import { Stack } from 'expo-router'

import { slideFromRight } from '@/design-system/screen/stackOptions'

export default function SettingsLayout() {
  return <Stack screenOptions={slideFromRight} />
}
