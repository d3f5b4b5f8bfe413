/** Phones keep all colours. */
export {}
