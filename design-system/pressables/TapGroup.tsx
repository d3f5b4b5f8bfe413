import { createContext, useId, type ReactNode } from 'react'

/** What the elements within have in common; missing outside such a group. */
export const TapGroupContext = createContext<string | undefined>(undefined)

/** Holds elements that a rider taps one after the other, however close together and fast. */
export function TapGroup({ children }: { children: ReactNode }) {
  return <TapGroupContext value={useId()}>{children}</TapGroupContext>
}
