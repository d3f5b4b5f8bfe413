import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { DeviceEventEmitter, KeyboardAvoidingView, View } from 'react-native'

import { LargeTitleScrollView } from './LargeTitleScrollView'

jest.mock('expo-router', () => ({ useRoute: () => ({}) }))

it('ends above a phone’s keyboard', async () => {
  render(
    <LargeTitleScrollView title="Your e-mail address">
      <View />
    </LargeTitleScrollView>,
  )
  const [body] = screen
    .UNSAFE_getByType(KeyboardAvoidingView)
    .findAll(({ type }) => typeof type === 'string')
  const layout = { x: 0, y: 44, width: 390, height: 800 }
  fireEvent(body!, 'layout', { persist() {}, nativeEvent: { layout } })
  act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500 } }))
  await waitFor(() => expect(body).toHaveStyle({ paddingBottom: 344 }))
})
