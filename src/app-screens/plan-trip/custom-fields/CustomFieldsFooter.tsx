import { observable, observableRef } from 'mobx'
import { observer } from 'mobx-react-lite'

import { BottomSheetButtonFooter } from '@/design-system/sheets/BottomSheetButtonFooter'
import type { SheetFooterProps } from '@/device/bottom-sheet/types'
import { st } from '@/locales'

type FooterState = { isBusy: boolean; onPress: () => void }

const initialState: FooterState = { isBusy: true, onPress: () => undefined }

/** What the screen tells its footer, which the map's sheet draws outside the screen. */
export const CustomFieldsFooterStore = observable({ state: initialState }, { state: observableRef })

export const CustomFieldsFooter = observer(function CustomFieldsFooter(footer: SheetFooterProps) {
  const { isBusy, onPress } = CustomFieldsFooterStore.state
  return (
    <BottomSheetButtonFooter
      {...footer}
      title={st.common.buttonConfirm()}
      isLoading={isBusy}
      onPress={onPress}
    />
  )
})
