import { observable, observableRef } from 'mobx'

type ConfirmFooterState = {
  isLoading: boolean
  isDisabled: boolean
  /** Of a trip that was planned for a chosen time. */
  scheduledTime?: number
  onCreatePress: () => void
}

const initialState: ConfirmFooterState = {
  isLoading: true,
  isDisabled: false,
  onCreatePress: () => undefined,
}

/** What the confirm screen tells its footer, which the map's sheet draws outside the screen. */
export const ConfirmFooterStateStore = observable({ state: initialState }, { state: observableRef })

/** Without its screen the footer has nothing to book. */
export function resetConfirmFooter() {
  ConfirmFooterStateStore.state = initialState
}
