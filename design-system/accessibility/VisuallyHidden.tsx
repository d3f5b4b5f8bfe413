import type { ReactNode } from 'react'

/** For what only screen readers perceive. On phones the visible elements already say it all. */
export const VisuallyHidden = (_props: { children?: ReactNode }) => null
