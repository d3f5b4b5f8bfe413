/*
 * Runs `./screens` with the journeys' settings; an empty `SCREENS_LANGUAGE` keeps their locale
 * too.
 */
import journeys from './playwright.config'

const locale = process.env.SCREENS_LANGUAGE || journeys.use?.locale

export default { ...journeys, testDir: './screens', use: { ...journeys.use, locale } }
