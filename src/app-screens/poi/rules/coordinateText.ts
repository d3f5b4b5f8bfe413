/** Names a point that has neither a name nor an address; callers choose which coordinate leads. */
export const toCoordinateText = (...coordinates: [number, number]) =>
  coordinates.map((degrees) => degrees.toFixed(6)).join(' ')
