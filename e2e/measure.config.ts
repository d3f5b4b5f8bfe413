/*
 * Runs `./measure` with the journeys' settings, but five minutes for each test.
 */
import journeys from './playwright.config'

export default { ...journeys, testDir: './measure', timeout: 300_000 }
