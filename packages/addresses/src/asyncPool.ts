const MAX_RUNNING = 5

/** Runs the task for every item, a few at a time, and gives the results in the items' order. */
export async function asyncPool<Item, Result>(
  items: readonly Item[],
  task: (item: Item) => Promise<Result>,
): Promise<Result[]> {
  const results: Result[] = []
  const waiting = items.entries()
  const work = async () => {
    for (const [index, item] of waiting) results[index] = await task(item)
  }
  await Promise.all(Array.from({ length: MAX_RUNNING }, work))
  return results
}
