import { Linking } from 'react-native'

import { callNumber } from './callNumber'

test.each([
  ['+1 (514) 555-0100', 'tel:+15145550100'],
  ['(+49) 30 5550100', 'tel:+49305550100'],
  ['514.555.0100', 'tel:5145550100'],
])('%s is dialled as %s', async (phoneNumber, address) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  await callNumber(phoneNumber)
  expect(open).toHaveBeenCalledWith(address)
})
