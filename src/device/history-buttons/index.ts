import type { HistoryButtons } from './types'

export const historyButtons: HistoryButtons = {
  arePressed: () => false,
  hold: () => () => undefined,
}
