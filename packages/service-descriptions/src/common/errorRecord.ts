import { closed, open, str } from '../builders/schemas'

const more = { message: str('a longer account'), metadata: open() }

/** How a failure is told. Callers branch on the name. */
export const errorRecord = closed({ 'name*': str(), ...more }, { title: 'Error' })

/** The same from services that may leave the name out. */
export const namelessError = closed({ name: str(), ...more }, { title: 'Error' })
