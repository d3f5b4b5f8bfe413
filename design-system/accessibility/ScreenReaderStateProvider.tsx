import { createContext, useContext, useEffect, useState, type ReactNode } from 'react'

import { screenReader } from '@/device/screen-reader'

const ScreenReaderStateContext = createContext(false)

/** Whether a screen reader runs. Screens must not move its focus while the rider reads. */
export const useIsScreenReaderEnabled = () => useContext(ScreenReaderStateContext)

export function ScreenReaderStateProvider({ children }: { children: ReactNode }) {
  const [isEnabled, setEnabled] = useState(false)

  useEffect(() => {
    void screenReader.isEnabled().then(setEnabled)
    return screenReader.onChange(setEnabled)
  }, [])

  return <ScreenReaderStateContext value={isEnabled}>{children}</ScreenReaderStateContext>
}
