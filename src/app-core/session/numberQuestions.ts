import { noteSession } from './noteSession'

/**
 * Tells of each answer whether it may still be written: it must belong to the session that asked,
 * and no newer question of the same kind may have been answered before it.
 *
 *     private readonly ask = numberQuestions()
 *
 *     const isCurrent = this.ask()
 *     const rows = await load()
 *     if (isCurrent()) this.setRows(rows)
 */
export function numberQuestions(): () => () => boolean {
  let asked = 0
  let answered = 0
  return () => {
    const isSameSession = noteSession()
    const question = ++asked
    return () => {
      if (!isSameSession() || question < answered) return false
      answered = question
      return true
    }
  }
}
