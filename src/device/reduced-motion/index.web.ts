/** Whether the person asked the device for less movement. */
export const useReducedMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches
