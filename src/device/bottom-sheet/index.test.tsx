import { act, render, screen } from '@testing-library/react-native'

import { BottomSheet, SheetView } from '.'
import { useLiveNumber } from '../live-number'

function Sheet() {
  const position = useLiveNumber(0)
  return (
    <BottomSheet snapPoints={['50%']} animatedPosition={position} handleComponent={() => null}>
      <SheetView testID="content" style={{ paddingBottom: 34 }} />
    </BottomSheet>
  )
}

it('leaves its content the space at the end', async () => {
  render(<Sheet />)
  await act(async () => undefined)
  expect(screen.getByTestId('content')).toHaveStyle({ paddingBottom: 34 })
})
