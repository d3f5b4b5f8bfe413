type Dimensions = { width: number; height: number } | { width: `${number}%`; height: `${number}%` }

const isPercentage = (value: number) => value >= 0 && value <= 100

/** The size of a picture: fixed on both sides or relative on both. A wrong one is a mistake in code. */
export function validateDimensions(
  heightFixed?: number,
  widthFixed?: number,
  heightPercentage?: number,
  widthPercentage?: number,
): Dimensions {
  if (heightFixed && heightPercentage) {
    throw new Error('Both Fixed and Percentage values given for height')
  }
  if (widthFixed && widthPercentage) {
    throw new Error('Both Fixed and Percentage values given for width')
  }
  if (heightPercentage !== undefined && widthPercentage !== undefined) {
    if (!isPercentage(heightPercentage) || !isPercentage(widthPercentage)) {
      throw new Error('Percentage value is out of range')
    }
    return { width: `${widthPercentage}%`, height: `${heightPercentage}%` }
  }
  if (heightFixed !== undefined && widthFixed !== undefined) {
    return { width: widthFixed, height: heightFixed }
  }
  throw new Error('One of width or height not given')
}
