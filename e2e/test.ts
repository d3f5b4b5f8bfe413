/*
 * Gives each test its own `app`, on a server that the worker starts once and closes when it ends.
 */
import { test as base } from '@playwright/test'

import { startAppServer, type AppServer } from './appServer'
import { AppUnderTest } from './AppUnderTest'

export { expect } from '@playwright/test'

export const test = base.extend<{ app: AppUnderTest }, { server: AppServer }>({
  server: [
    async ({ browserName: _ }, provide) => {
      const server = await startAppServer()
      await provide(server)
      await server.close()
    },
    { scope: 'worker' },
  ],
  app: async ({ page, context, server }, provide) => {
    await provide(new AppUnderTest(page, context, server))
    // Comes after the test's own steps, since `provide` returns only then.
    server.expectNoDrift()
  },
})
