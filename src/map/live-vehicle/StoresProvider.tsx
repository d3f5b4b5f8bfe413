import { createContext, type ReactNode } from 'react'

import type { RequestPolylineStoreClass } from './RequestPolylineStore'

/** Empty where the app's one store holds, which comes only with the screens that follow a vehicle. */
export const StoresContext = createContext<RequestPolylineStoreClass | undefined>(undefined)

type Props = { requestPolylineStore?: RequestPolylineStoreClass; children: ReactNode }

/** Lets everything that shows a ride follow the same vehicle. */
export const StoresProvider = ({ requestPolylineStore, children }: Props) => (
  <StoresContext.Provider value={requestPolylineStore}>{children}</StoresContext.Provider>
)
