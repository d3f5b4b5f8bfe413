import { Stack } from 'expo-router'

import { slideFromBottom, slideFromRight } from '@/design-system/screen/stackOptions'

export default function PaymentsLayout() {
  return (
    <Stack screenOptions={slideFromRight}>
      <Stack.Screen name="select-payment" options={slideFromBottom} />
    </Stack>
  )
}
