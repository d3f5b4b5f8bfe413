import type { Page } from '@playwright/test'

type Fiber = {
  tag: number
  flags: number
  child: Fiber | null
  sibling: Fiber | null
  alternate: Fiber | null
}

type Counts = { commits: number; renders: number }

/** Longer than any movement or answer that one action sets off, also on a machine that draws slowly. */
const quiet = { milliseconds: 1500, frames: 30 }

/** Counts React's work through the hook that its developer tools use; release builds call it too. */
export async function countReactWork(page: Page) {
  await page.addInitScript(() => {
    const counts: Counts = { commits: 0, renders: 0 }
    const performedWork = 1
    const isComponent = ({ tag }: Fiber) => [0, 1, 11, 14, 15].includes(tag)

    // A subtree that React reused is the same object in both trees, and holds no new work.
    const countRenders = (fiber: Fiber | null): number => {
      let renders = 0
      for (let each = fiber; each; each = each.sibling) {
        if (isComponent(each) && each.flags & performedWork) renders += 1
        if (each.child !== each.alternate?.child) renders += countRenders(each.child)
      }
      return renders
    }
    Object.assign(window, {
      reactWork: counts,
      __REACT_DEVTOOLS_GLOBAL_HOOK__: {
        supportsFiber: true,
        renderers: new Map(),
        inject: () => 1,
        checkDCE: () => undefined,
        onCommitFiberUnmount: () => undefined,
        onPostCommitFiberRoot: () => undefined,
        onCommitFiberRoot(_renderer: number, root: { current: Fiber }) {
          counts.commits += 1
          counts.renders += countRenders(root.current.child)
        },
      },
    })
  })

  const read = () =>
    page.evaluate(() => ({ ...(window as unknown as { reactWork: Counts }).reactWork }))

  const waitForFrames = () =>
    page.evaluate(async (frames) => {
      for (let frame = 0; frame < frames; frame += 1) await new Promise(requestAnimationFrame)
    }, quiet.frames)

  async function settle() {
    let seen
    let counts = await read()
    do {
      seen = counts
      await Promise.all([page.waitForTimeout(quiet.milliseconds), waitForFrames()])
      counts = await read()
    } while (counts.commits !== seen.commits)
    return counts
  }

  return {
    /** What React does because of an action, until nothing more comes of it. */
    async during(act: () => Promise<unknown>): Promise<Counts> {
      const before = await settle()
      await act()
      const after = await settle()
      return { commits: after.commits - before.commits, renders: after.renders - before.renders }
    },
  }
}
