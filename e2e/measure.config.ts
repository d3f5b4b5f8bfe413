import journeys from './playwright.config'

export default { ...journeys, testDir: './measure' }
