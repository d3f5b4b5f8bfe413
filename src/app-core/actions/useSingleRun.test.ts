import { act, renderHook } from '@testing-library/react-native'

import { useSingleRun } from './useSingleRun'

test.each([
  ['its own component', undefined, 1],
  ['the whole app when it has a name', 'pay', 0],
])('a task keeps out others of %s until it ends, however it does', async (_of, name, runs) => {
  const { result: one } = renderHook(() => useSingleRun(name))
  const { result: other } = renderHook(() => useSingleRun(name))
  let fail = () => {}
  const task = jest.fn(() => new Promise<void>((_resolve, reject) => (fail = reject)))
  const otherTask = jest.fn(async () => {})

  let end: Promise<void> | undefined
  await act(async () => {
    end = one.current.run(task)
    await one.current.run(task)
    await other.current.run(otherTask)
  })
  expect(one.current.isBusy).toBe(true)
  expect(task).toHaveBeenCalledTimes(1)
  expect(otherTask).toHaveBeenCalledTimes(runs)

  await act(async () => {
    fail()
    await expect(end).rejects.toBeUndefined()
  })
  expect(one.current.isBusy).toBe(false)
})
