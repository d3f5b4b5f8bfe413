/** Browsers bring into view by themselves what is typed into. */
export const useKeyboardTop = (_onMove?: unknown) => Infinity
