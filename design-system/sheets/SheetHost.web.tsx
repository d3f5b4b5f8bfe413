import type { ReactNode } from 'react'

/** The browser draws its dialogs above the page by itself. */
export const SheetHost = ({ children }: { children: ReactNode }) => children
