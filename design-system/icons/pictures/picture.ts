export type Picture = { width: number; height: number; drawing: string }

/** A drawing in a box of its own; `currentColor` stands for the colour its user gives. */
export const picture = (width: number, height: number, drawing: string): Picture => ({
  width,
  height,
  drawing,
})

export const toSvg = (
  { width, height, drawing }: Picture,
  { color = '#000', fill = '#000' }: { color?: string; fill?: string },
) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" color="${color}" fill="${fill}">${drawing}</svg>`
