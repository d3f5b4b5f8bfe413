import { createContext } from 'react'

/** Whether the rider sees the screen around, and not one that has opened over it. */
export const InFrontContext = createContext(true)
