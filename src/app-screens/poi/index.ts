export { openPoint } from './selection/pointSelection'
export { useSelectPoint } from './selection/useSelectPoint'
export { planTripWith, readFavorite } from './view/planTripWith'
