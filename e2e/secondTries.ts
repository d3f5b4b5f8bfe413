import type { Reporter, TestCase } from '@playwright/test/reporter'

/** Names what passed only at its second try, also where a run that passes says no more. */
export default class SecondTries implements Reporter {
  private readonly tests = new Set<TestCase>()

  onTestEnd(test: TestCase) {
    if (test.outcome() === 'flaky') this.tests.add(test)
  }

  onEnd() {
    for (const test of this.tests) {
      console.log(`! Passed at the second try: ${test.titlePath().slice(2).join(' › ')}`)
    }
  }
}
