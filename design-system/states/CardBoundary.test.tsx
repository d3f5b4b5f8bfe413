/*
 * Checks through a whole list that a row which throws while drawing is replaced by a message,
 * leaves its neighbours alone and recovers with a new record.
 */
import { render, screen } from '@testing-library/react-native'

import { LargeTitleScrollFlatList } from '../scroll-screens/LargeTitleScrollFlatList'
import { Text } from '../text/Text'

jest.mock('expo-router', () => ({ useRoute: () => ({}) }))

type Trip = { id: string; from: { name: string } | null }

/**
 * Reading the name of a `from` that is null throws, which makes the row fail.
 */
const list = (trips: Trip[]) => (
  <LargeTitleScrollFlatList
    title="My trips"
    data={trips}
    renderItem={({ item }) => <Text>{item.from!.name}</Text>}
  />
)
const readRows = () => screen.getAllByText(/Street|wrong/).map(({ props }) => props.children)

test('a record that can’t be drawn costs its own row, until it can', () => {
  const report = jest.spyOn(console, 'error').mockImplementation()
  const [first, last] = ['Main Street', 'High Street'].map((name) => ({ id: name, from: { name } }))
  // The same object serves both draws: the boundary compares records by identity, so a copy would
  // be tried and reported again.
  const odd = { id: 'odd', from: null }
  render(list([first!, odd, last!]))
  const rows = ['Main Street', 'Something went wrong', 'High Street']
  expect(readRows()).toEqual(rows)

  // It isn't reported again with each look at the list.
  const reports = report.mock.calls.length
  screen.rerender(list([first!, odd, last!]))
  expect(readRows()).toEqual(rows)
  expect(report).toHaveBeenCalledTimes(reports)

  // A new object in the odd one's place clears the failure, and the row is drawn.
  screen.rerender(list([first!, { id: 'odd', from: { name: 'King Street' } }, last!]))
  expect(readRows()).toEqual(['Main Street', 'King Street', 'High Street'])
})
