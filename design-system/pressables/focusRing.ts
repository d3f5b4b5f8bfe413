/** Phones draw the ring of an outside keyboard themselves. */
export {}
